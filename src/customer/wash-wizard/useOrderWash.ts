import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashSelections } from '@/features/checkout/wash-selection/WashSelections';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useRetailWashCheckoutWashWizard } from './useRetailWashCheckoutWashWizard';

/** What is wanted. The rest of a checkout follows from the site and the vehicle that the customer has chosen. */
export type Order = Partial<Omit<CheckoutRequest, 'washType'>> & Pick<WashSelections, 'washType'>;

/** Starts the checkout at the wizard's site. */
export function useOrderWash() {
  const { wizardLocation, isRemoteWash, washSelections } = useGetWashContext();
  const { selectedVehicle } = useGarageContext();
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutWashWizard();

  const orderWash = async ({ washType, ...order }: Order) => {
    if (!wizardLocation || !washType) return;
    await initiateCheckout({
      locationExtId: wizardLocation.external_id__c,
      washType,
      isRemoteWash,
      vehicleId: selectedVehicle?.id,
      tunnelSessionId: null,
      hasAttachments: washSelections.hasAttachments,
      ...order,
    });
  };
  return { orderWash, isOrdering: initiatingCheckout };
}
