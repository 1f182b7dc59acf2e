import { useRef } from 'react';
import { EResponseType } from '@/common';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useInitiateCheckoutResponse } from '@/features/wash-checkout/useInitiateCheckoutResponse';
import {
  type CheckoutHandlers,
  type NotedWallet,
  useRetailWashCheckout,
} from '@/features/wash-checkout/useRetailWashCheckout';
import { useValidateAndRedeemResponse } from '@/features/wash-checkout/useValidateAndRedeemResponse';
import { useWashWalletEndpoints } from '@/features/wash-wallet/useWashWalletEndpoints';
import { toShownCode } from './codes/unusedCode';
import { useClaimBeforeSale } from './unclaimed-washes/useClaimBeforeSale';
import { useRetailWashCheckoutNavWashWizard } from './useRetailWashCheckoutNavWashWizard';
import { useWashWizardSession } from './WashWizardSessionContext';

export const useInitiateCheckoutResponseWashWizard = () =>
  useInitiateCheckoutResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

export function useValidateAndRedeemResponseWashWizard(): CheckoutHandlers['handleRedeeemCheckoutResponse'] {
  const handleResponse = useValidateAndRedeemResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

  return (answer, invoice, ...more) => {
    if (invoice && answer.type === EResponseType.Code) unclaimedPurchases.forget(invoice.id);
    return handleResponse(answer, invoice, ...more);
  };
}

/** The checkout that all screens of the customer app use. */
export function useRetailWashCheckoutWashWizard() {
  const { joinSession } = useWashWizardSession();
  const { cleanUpInvoice } = useDiscardInvoice();
  const handleResponse = useInitiateCheckoutResponseWashWizard();
  const lostAnswers = useLostAnswers();
  const claimBeforeSale = useClaimBeforeSale();
  const isSameSession = useRef<() => boolean>(() => true);

  const checkout = useRetailWashCheckout({
    handleInitiateCheckoutResponse(answer: CheckoutAnswer) {
      if (answer.type !== EResponseType.PaymentRequired) return handleResponse(answer);
      const isWanted = isSameSession.current;
      const giveUp = () => cleanUpInvoice(answer.amountDue?.invoice);
      return claimBeforeSale({
        isWanted,
        // Who has started over, or taken another vehicle, isn't asked to pay for what they wanted before.
        sell: () => (isWanted() ? handleResponse(answer) : giveUp()),
        giveUp,
      });
    },
    ...lostAnswers,
    handleRedeeemCheckoutResponse: useValidateAndRedeemResponseWashWizard(),
  });

  return {
    ...checkout,
    async initiateCheckout(request: CheckoutRequest) {
      if (checkout.initiatingCheckout) return checkout.initiateCheckout(request);
      isSameSession.current = joinSession();
      await checkout.initiateCheckout(request);
    },
  };
}

/** Whoever orders again a wash that they have would be asked to pay for another one. */
function useLostAnswers(): Pick<CheckoutHandlers, 'noteWallet' | 'findIssuedWash'> {
  const { incompleteActivity: known, fetchUserActivity } = useUserActivity();
  const { getWalletWashesByWashType } = useWashWalletEndpoints();
  const { codeNav, remoteWashSuccessNav } = useRetailWashCheckoutNavWashWizard();

  const listRemoteWashes = async ({ external_id__c }: WashTypeWithAddOns) =>
    (await getWalletWashesByWashType(external_id__c)).flatMap(({ remoteWashId: id, ...wash }) =>
      id ? { id, ...wash } : [],
    );

  const findRemoteWash = async ({ washType, remoteWashIds }: NotedWallet) => {
    const wash = (await listRemoteWashes(washType)).find(({ id }) => !remoteWashIds.includes(id));
    if (!wash) return false;
    const { id, locationId, vehicleId: vehicle_id, addOns } = wash;
    const remoteWash = { id, location_id: locationId ?? '', vehicle_id, wash_type_id: String(washType.id) };
    remoteWashSuccessNav({ type: EResponseType.RemoteWashSuccess, remoteWash, washType, addOns });
    return true;
  };

  return {
    async noteWallet({ isRemoteWash, washType, addOns }) {
      if (!isRemoteWash) return undefined;
      const ordered = addOns?.find(addOn => addOn.washType)?.washType ?? washType;
      return { washType: ordered, remoteWashIds: (await listRemoteWashes(ordered)).map(({ id }) => id) };
    },
    async findIssuedWash({ vehicleId = null }, before) {
      if (before) return findRemoteWash(before);
      const wash = await fetchUserActivity();
      if (!wash || wash.external_id__c === known?.external_id__c) return false;
      codeNav({ ...toShownCode(wash), vehicleId });
      return true;
    },
  };
}
