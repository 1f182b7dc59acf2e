import { useIsFocused } from '@react-navigation/native';
import { useErrorHandler, useModal, useOnChange, useOwnedState } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useWashNotAvailableModal } from '@/features/wash-checkout/useWashNotAvailableModal';
import { useOneAtATime } from '@/ui';
import type { WalletWash } from './useWashWalletEndpoints';
import { useWashWalletModals, type WashWalletModalsOptions } from './useWashWalletModals';

/** What has to be known of a wash to redeem it. */
export type RedeemableWash = Partial<
  Pick<WalletWash, 'remoteWashId' | 'storedWashId' | 'locationId' | 'washTypeId' | 'vehicleId' | 'subscriptionId'>
>;

interface WalletRedemptionOptions extends WashWalletModalsOptions {
  isLocationOpen: boolean;
  /** Until the opening hours are known. */
  loadingLocationHours?: boolean;
  showLocationClosedModal?: () => void;
  accountId: string;
  /** These two lead on to the code, and show their failures. */
  validateAndRedeemCheckout: (request: RedemptionRequest, invoice: null) => Promise<unknown>;
  checkoutWithStoredWash: (request: CheckoutRequest) => Promise<unknown>;
  /** Of the staff at the lane. */
  tunnelSessionId: number | string | null;
  selectVehicle: (vehicleId: number | null | undefined, accountId: string) => Promise<unknown>;
  selectedVehicleId: number | null | undefined;
  isChargePerVehicle: boolean;
  /** Whether the membership has a wash at present. */
  hasFreeWashAvailable: boolean;
  checkoutSessionId?: string | null;
}

/** Turns a wash from the wallet into a code at the site where the user is. */
export function useSelectWashWalletWashGlobal({
  isLocationOpen,
  loadingLocationHours = false,
  showLocationClosedModal,
  accountId,
  validateAndRedeemCheckout,
  checkoutWithStoredWash,
  tunnelSessionId,
  selectVehicle,
  selectedVehicleId,
  isChargePerVehicle,
  hasFreeWashAvailable,
  checkoutSessionId,
  ...modalsOptions
}: WalletRedemptionOptions) {
  const { currentLocation, closestLocationByGeoLocation } = useLocationContext();
  const { washSelections, washData, refreshWashData, loading } = useGetWashContext();
  const { close, showError, showLoading, showLoadingWithText } = useModal();
  const modals = useWashWalletModals(modalsOptions);
  const showWashNotAvailable = useWashNotAvailableModal();
  const handleError = useErrorHandler();
  const { run } = useOneAtATime();
  // At the lane the next customer comes while the hook stays.
  const [waiting, setWaiting] = useOwnedState<WaitingWash | undefined>(accountId, undefined);

  const request = {
    locationExtId: currentLocation?.external_id__c ?? '',
    tunnelSessionId,
    hasAttachments: washSelections.hasAttachments,
  };

  const redeem = (getCode: () => Promise<unknown>) =>
    run(() => {
      showLoadingWithText('Redeeming wash...');
      return getCode();
    }, close).catch(error => handleError(error, 'Something went wrong. Please contact support.'));

  const redeemRemoteWash = (remoteWashId: number, vehicleId = selectedVehicleId) =>
    redeem(async () => {
      if (vehicleId !== selectedVehicleId) await selectVehicle(vehicleId, accountId);
      await validateAndRedeemCheckout(
        { ...request, checkoutId: remoteWashId, isRemoteWash: true, vehicleId, isCashPayment: false },
        null,
      );
    });

  const selectRemoteWash = (remoteWashId: number, { vehicleId, subscriptionId }: RedeemableWash) => {
    const isOfOtherVehicle = isChargePerVehicle && vehicleId !== selectedVehicleId;
    if (vehicleId && subscriptionId && isOfOtherVehicle) {
      return modals.confirmSwitchCar(vehicleId, () => redeemRemoteWash(remoteWashId, vehicleId));
    }
    if (hasFreeWashAvailable && !subscriptionId) {
      return modals.confirmUseRetailWash(() => redeemRemoteWash(remoteWashId));
    }
    return redeemRemoteWash(remoteWashId);
  };

  const selectStoredWash = (storedWashId: number, wash: RedeemableWash) => {
    if (hasFreeWashAvailable) return modals.confirmUseMemberWash(selectedVehicleId, isChargePerVehicle);

    if (!washData) {
      refreshWashData();
      return showError('Something went wrong. Please try again.');
    }
    const washType = washData.find(({ external_id__c }) => external_id__c === wash.washTypeId);
    if (!washType) {
      return showWashNotAvailable(() => {
        refreshWashData();
        setWaiting({ wash, checkoutSessionId });
      });
    }
    return redeem(() =>
      checkoutWithStoredWash({ ...request, washType, storedWashId, isRemoteWash: false, vehicleId: selectedVehicleId }),
    );
  };

  const selectWashWalletWash = async (wash: RedeemableWash) => {
    const { remoteWashId, storedWashId, locationId } = wash;
    // What is free, and what is sold here, is known in a moment.
    if (loading || loadingLocationHours) return setWaiting({ wash, checkoutSessionId });

    if (!isLocationOpen) {
      return showLocationClosedModal ? showLocationClosedModal() : showError('The location is currently closed.');
    }
    if (!remoteWashId && !storedWashId) return showError('Something went wrong. Please try again.');

    const siteId = remoteWashId ? locationId : closestLocationByGeoLocation?.external_id__c;
    const isAtSite = modals.handleNotAtLocation(siteId, () =>
      setWaiting({ wash, checkoutSessionId, isOnTheWay: true }),
    );
    if (!isAtSite) return;

    showLoading();
    if (remoteWashId) await selectRemoteWash(remoteWashId, wash);
    else if (storedWashId) await selectStoredWash(storedWashId, wash);
  };

  // Who has gone on to another screen isn't taken away from it.
  const isFocused = useIsFocused();
  const isReady = isFocused && !loading && !loadingLocationHours && (!waiting?.isOnTheWay || !!currentLocation);
  useOnChange(() => {
    if (!waiting || !isReady) return;
    const { wash, isOnTheWay } = waiting;
    const isSameSession = waiting.checkoutSessionId === checkoutSessionId;
    const isElsewhere = !!wash.locationId && wash.locationId !== currentLocation?.external_id__c;
    // The customer may only be passing this site, and go on to the site of the wash.
    if (isSameSession && isOnTheWay && isElsewhere) {
      modals.confirmOtherSite(wash.locationId, () => setWaiting({ wash, checkoutSessionId }));
      return;
    }
    setWaiting(undefined);
    // Who has started over may want another wash by now.
    if (isSameSession) selectWashWalletWash(wash);
  }, [waiting, isReady, currentLocation?.id]);

  return { selectWashWalletWash };
}

/** A wash that is selected as soon as it can be. */
interface WaitingWash {
  wash: RedeemableWash;
  checkoutSessionId?: string | null;
  /** The user has yet to come to a site. */
  isOnTheWay?: boolean;
}
