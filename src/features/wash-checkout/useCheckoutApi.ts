import { EPaymentTypeId, EResponseType } from '@/common';
import { type ApiOptions, ApiUtility, askAgainIfLost, type RequestFailure, useWashWizardApi } from '@/core';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { CheckoutAnswer, RemoteWashPurchase } from './CheckoutAnswer';
import { readFirstDeviceWashDate, rememberFirstDeviceWash } from './firstDeviceWashDate';

/** The calls that turn the choice of a wash into a code. */
export function useCheckoutApi() {
  const { post } = useWashWizardApi();

  return {
    /** A refusal is raised as the `RequestFailure` that it is. */
    async initiateCheckout(request: CheckoutRequest) {
      const firstDeviceWashDate = await readFirstDeviceWashDate();
      const answer = await post<CheckoutAnswer | RequestFailure>(
        'initiate-checkout',
        describeCheckout(request, firstDeviceWashDate),
        { handleError: ApiUtility.createHandleError() },
      );
      if (ApiUtility.isError(answer)) throw answer;
      if (answer.type !== EResponseType.Code) return answer;
      await rememberFirstDeviceWash(firstDeviceWashDate, request.washType.service__c);
      return { ...answer, siteId: request.locationExtId, vehicleId: request.vehicleId ?? null };
    },

    validateAndRedeem: (request: RedemptionRequest, options?: ApiOptions) =>
      shareAnswer(request, async () => {
        const firstDeviceWashDate = await readFirstDeviceWashDate();
        const answer = await post<CheckoutAnswer>(
          'validate-and-redeem',
          { firstDeviceWashDate, timezoneOffset: getTimezoneOffset(), ...request },
          options,
        );
        if (answer.type !== EResponseType.Code) return answer;
        await rememberFirstDeviceWash(firstDeviceWashDate, answer.washType?.service__c);
        return { ...answer, siteId: request.locationExtId, vehicleId: request.vehicleId ?? null };
      }),

    validateRemoteWashPayment: (request: RemoteWashPaymentRequest, options?: ApiOptions) =>
      shareAnswer(request, async () => {
        const { checkoutId, locationExtId, storedWashId, paymentIntentId, invoiceId, vehicleId, tunnelSessionId } =
          request;
        return post<RemoteWashPurchase>(
          'validate-remote-wash-payment',
          {
            firstDeviceWashDate: await readFirstDeviceWashDate(),
            timezoneOffset: getTimezoneOffset(),
            ...{ checkoutId, locationExtId, storedWashId, paymentIntentId, invoiceId, vehicleId, tunnelSessionId },
            isRemoteWash: true,
            isCashPayment: false,
          },
          options,
        );
      }),
  };
}

/** What the customer has chosen. */
export interface CheckoutRequest {
  washType: WashTypeWithAddOns;
  /** The site's external id. */
  locationExtId: string;
  addOns?: AddOn[] | null;
  /** The wash from the customer's wash wallet that is spent on this one. */
  storedWashId?: number | null;
  /** Whether the wash is bought away from the site. */
  isRemoteWash: boolean;
  vehicleId?: number | null;
  /** Of the staff who sell the wash at the lane. */
  tunnelSessionId?: number | string | null;
  hasAttachments?: boolean | null;
  interiorWashType?: WashTypeWithAddOns | null;
  interiorAddOns?: AddOn[] | null;
  detailWashType?: WashTypeWithAddOns | null;
  detailAddOns?: AddOn[] | null;
}

export type RemoteWashPaymentRequest = Pick<
  RedemptionRequest,
  'checkoutId' | 'locationExtId' | 'storedWashId' | 'paymentIntentId' | 'invoiceId' | 'vehicleId' | 'tunnelSessionId'
>;

const running = new Map<string, Promise<unknown>>();

/** Whoever asks for a wash that is on its way gets the same answer: no second one is handed out beside it. */
function shareAnswer<Answer>(request: RemoteWashPaymentRequest, ask: () => Promise<Answer>): Promise<Answer> {
  const question = JSON.stringify(request);
  const answer = running.get(question) ?? askAgainIfLost(ask).finally(() => running.delete(question));
  running.set(question, answer);
  return answer as Promise<Answer>;
}

function describeCheckout(
  { washType, addOns, interiorWashType, interiorAddOns, detailWashType, detailAddOns, ...request }: CheckoutRequest,
  firstDeviceWashDate: string | null,
) {
  const upgrade = addOns?.find(addOn => addOn.washType)?.washType;
  return {
    ...request,
    washTypeId: (upgrade ?? washType).id,
    washTypeAddOnAvailableIds: getOfferIds(addOns),
    firstDeviceWashDate,
    timezoneOffset: getTimezoneOffset(),
    paymentType: EPaymentTypeId.Card,
    interiorWashTypeId: interiorWashType?.id,
    interiorWashTypeAddOnAvailableIds: getOfferIds(interiorAddOns),
    detailWashTypeId: detailWashType?.id,
    detailWashTypeAddOnAvailableIds: getOfferIds(detailAddOns),
  };
}

/** By which a checkout names the add-ons. */
export function getOfferIds(addOns?: AddOn[] | null): number[] {
  return (addOns ?? []).flatMap(({ washTypeAddOnAvailable }) => washTypeAddOnAvailable?.id ?? []);
}

/** In minutes, from local time to UTC. */
const getTimezoneOffset = () => new Date().getTimezoneOffset();
