import type { Invoice } from '@/common';
import { useModal, useToRef } from '@/core';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CheckoutAnswer } from './CheckoutAnswer';
import type { CheckoutRequest } from './useCheckoutApi';
import { useInitiateCheckout } from './useInitiateCheckout';
import { useValidateAndRedeemCheckout } from './useValidateAndRedeemCheckout';

/** What an app does with the answers to a checkout. */
export interface CheckoutHandlers {
  handleInitiateCheckoutResponse: (answer: CheckoutAnswer) => unknown;
  /** Before a wash is ordered from afar, which goes into the wallet. */
  noteWallet?: (order: CheckoutRequest) => Promise<NotedWallet | undefined>;
  /** Goes on with a wash whose answer was lost, and tells whether there is one. */
  findIssuedWash: (order: CheckoutRequest, before?: NotedWallet) => Promise<boolean>;
  handleRedeeemCheckoutResponse: (
    answer: CheckoutAnswer,
    invoice: Invoice | null | undefined,
    /** Redeems the same wash at the site where the user is by then. */
    retry: () => unknown,
    terminalPaymentCard?: PaymentCard | null,
  ) => unknown;
}

/** The washes of one type that the customer has bought from afar, by their ids. */
export interface NotedWallet {
  washType: WashTypeWithAddOns;
  remoteWashIds: number[];
}

/** From a chosen wash to its code. Each app has a hook of its own on top of this one. */
export function useRetailWashCheckout({
  handleInitiateCheckoutResponse,
  handleRedeeemCheckoutResponse,
  ...lostAnswers
}: CheckoutHandlers) {
  const selectOrder = useSelectOrder();
  const { close } = useModal();
  const currentLocation = useToRef(useLocationContext().currentLocation);
  const { initiateCheckout, initiatingCheckout } = useInitiateCheckout(handleInitiateCheckoutResponse, lostAnswers);
  const { validateAndRedeemCheckout: redeem, redeemingCheckout } = useValidateAndRedeemCheckout();

  const validateAndRedeemCheckout = (
    request: RedemptionRequest,
    invoice?: Invoice | null,
    terminalPaymentCard?: PaymentCard | null,
  ): Promise<CheckoutAnswer | undefined> =>
    redeem(request, answer => {
      // A loading overlay goes before whatever the answer has to show.
      close();
      const retry = () => {
        const locationExtId = currentLocation.current?.external_id__c ?? '';
        return validateAndRedeemCheckout({ ...request, locationExtId }, invoice, terminalPaymentCard);
      };
      return handleRedeeemCheckoutResponse(answer, invoice, retry, terminalPaymentCard);
    });

  return {
    async initiateCheckout(request: CheckoutRequest) {
      selectOrder(request);
      await initiateCheckout(request);
    },
    initiatingCheckout,
    validateAndRedeemCheckout,
    redeemingCheckout,
  };
}

/**
 * What is ordered is what is reviewed, paid and handed over. Whatever was chosen and given up before doesn't come back
 * with it.
 */
function useSelectOrder() {
  const context = useGetWashContext();
  // A choice is made in the step that orders it.
  const wash = useToRef(context);

  return ({ washType, addOns, storedWashId, ...cleanings }: CheckoutRequest) => {
    const { interiorWashSelections, detailWashSelections } = wash.current;
    // A cleaning that is bought alone is the wash itself, and stays in its own place too.
    const isMain = (selections: CleaningSelections) => selections.washType?.id === washType.id;
    const alone = { washType, addOns };

    context.mergeWashSelections({ ...alone, storedWashId });
    context.mergeInteriorWashSelections(
      isMain(interiorWashSelections)
        ? alone
        : { washType: cleanings.interiorWashType, addOns: cleanings.interiorAddOns },
    );
    context.mergeDetailWashSelections(
      isMain(detailWashSelections) ? alone : { washType: cleanings.detailWashType, addOns: cleanings.detailAddOns },
    );
  };
}
