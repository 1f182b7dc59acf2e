import { EConfigurableText } from '@/common';
import { type AccountVehicle, useConfigurableText, useModal } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';
import type { ZudAction } from '@/ui';

export interface WashWalletModalsOptions {
  /** Leads to a wash that the membership includes. */
  takeFreeWash: () => unknown;
  accountVehicles: AccountVehicle[];
  fetchGarageVehicles: (vehicles: AccountVehicle[]) => Promise<OwnVehicle[]>;
  /** Shows the way to the site, if one is known. */
  showNotOnSiteModal?: (siteId: string | null | undefined, retry: () => unknown) => void;
}

/** What may have to be said, or asked, before a wash from the wallet is redeemed. */
export function useWashWalletModals({
  takeFreeWash,
  accountVehicles,
  fetchGarageVehicles,
  showNotOnSiteModal,
}: WashWalletModalsOptions) {
  const { confirmWithButtons, close, showError } = useModal();
  const { currentLocation, locations } = useLocationContext();
  const text = useConfigurableText();

  const getVehicleName = async (vehicleId: number) => {
    const accountVehicle = accountVehicles.find(vehicle => vehicle.vehicleId === vehicleId);
    if (!accountVehicle) return 'Unknown Vehicle';
    const [vehicle] = await fetchGarageVehicles([accountVehicle]);
    const name = [vehicle?.make || 'Unknown', vehicle?.model].filter(Boolean).join(' ');
    return [name, accountVehicle.vehicle.license_plate_number].filter(Boolean).join(', ');
  };

  const cancel: ZudAction = { label: 'Cancel', mode: 'text', onPress: close };
  const chooseFreeWash = () => {
    takeFreeWash();
    close();
  };

  return {
    /** Before a wash is spent that was paid for, though the membership has one. */
    confirmUseRetailWash(useWash: () => unknown) {
      confirmWithButtons<ZudAction>({
        titleText: 'You have a free wash available',
        infoText: text(
          EConfigurableText.WashWalletFreeMemberWashAvailableModalText,
          'You have a free wash available. Would you like to use it?',
          'mayBeEmpty',
        ),
        buttons: [
          { label: 'Proceed with this wash', mode: 'principal-action', onPress: useWash },
          { label: 'Use my free wash', mode: 'secondary-action-outlined', onPress: chooseFreeWash },
          cancel,
        ],
      });
    },

    /** A prepaid wash can only be spent when the membership has none left. */
    async confirmUseMemberWash(selectedVehicleId: number | null | undefined, isChargePerVehicle: boolean) {
      const redeem =
        isChargePerVehicle && selectedVehicleId
          ? `To continue with this prepaid wash, please select another vehicle and then redeem. To redeem your membership wash on your ${await getVehicleName(selectedVehicleId)}, click 'Continue'.`
          : "To redeem your membership wash, click 'Continue'.";
      confirmWithButtons<ZudAction>({
        titleText: 'You have a free wash available',
        infoText: `You have selected a prepaid wash, however you have a free membership wash available. ${redeem}`,
        buttons: [{ label: 'Continue', mode: 'principal-action', onPress: chooseFreeWash }, cancel],
      });
    },

    /** Before a wash is spent that belongs to another vehicle than the selected one. */
    async confirmSwitchCar(vehicleId: number, useWash: () => unknown) {
      const question = text(EConfigurableText.WashWalletConfirmCarModalText, 'Are you in this vehicle?', 'mayBeEmpty');
      const infoText = question.includes(VEHICLE)
        ? question.replace(VEHICLE, await getVehicleName(vehicleId))
        : question;
      confirmWithButtons<ZudAction>({
        titleText: 'Confirm your vehicle',
        infoText,
        buttons: [{ label: 'I am in this vehicle', mode: 'principal-action', onPress: useWash }, cancel],
      });
    },

    /** Before a wash is spent at another site than the one that it was bought for. */
    confirmOtherSite(siteId: string | null | undefined, useWash: () => unknown) {
      const ownSite = locations.find(({ external_id__c }) => external_id__c === siteId);
      confirmWithButtons<ZudAction>({
        titleText: 'Use this wash here?',
        infoText: `This wash is for ${ownSite?.name ?? 'another site'}. You are at ${currentLocation?.name}.`,
        buttons: [
          { label: 'Use it here', mode: 'principal-action', onPress: useWash },
          { label: 'Keep it', mode: 'text', onPress: close },
        ],
      });
    },

    /** Tells whether the user is at a site. If not, they are told what to do. */
    handleNotAtLocation(siteId: string | null | undefined, retry: () => unknown) {
      if (currentLocation) return true;
      if (showNotOnSiteModal) showNotOnSiteModal(siteId, retry);
      else showError('Unable to redeem wash because you are not at a location. Please contact support.');
      return false;
    },
  };
}

const VEHICLE = '[vehicleInfo]';
