import { getPaidInvoice } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import { changeSession, findSession, type SandboxTunnelSession } from '@sandbox/lane/tunnelSessions';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import {
  checkOut,
  describeRemoteWash,
  handOver,
  redeemRemoteWash,
  type SandboxCheckout,
} from '@sandbox/washes/checkouts';
import { issueCode } from '@sandbox/washes/washCodes';
import {
  EErrorId,
  EInteriorServiceTunnelSessionStatusId,
  EPaymentTypeId,
  EResponseType,
  ETunnelSessionStatusId,
  EWashTypesCleaningCategory,
} from '@/common';
import type { WashPlace } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';

const WASH = {
  locationExtId: 'text',
  'firstDeviceWashDate?': 'text',
  timezoneOffset: 'number',
  'vehicleId?': 'number',
  'storedWashId?': 'number',
  isRemoteWash: 'flag',
  'tunnelSessionId?': 'anything',
} as const;

const PAYMENT = {
  checkoutId: 'number',
  'paymentIntentId?': 'text',
  'invoiceId?': 'text',
  isCashPayment: 'flag',
} as const;

/** From the wash that a customer wants to the code that opens it. */
export const washWizard: Resource = [
  post('user/wash-wizard/is-trial', { 'deviceWashDate?': 'text' }, ({ data }) => data.offersTrial),

  post(
    'user/wash-wizard/initiate-checkout',
    {
      ...WASH,
      washTypeId: 'number',
      washTypeAddOnAvailableIds: ['number'],
      'hasAttachments?': 'flag',
      paymentType: 'number',
      'interiorWashTypeId?': 'number',
      interiorWashTypeAddOnAvailableIds: ['number'],
      'detailWashTypeId?': 'number',
      detailWashTypeAddOnAvailableIds: ['number'],
    },
    ({ data, user, account, attendantId, body }) => {
      if (body.paymentType !== EPaymentTypeId.Card) throw new Refusal('BAD_REQUEST', 'A checkout is paid by card.');
      const { locationExtId, vehicleId, storedWashId, isRemoteWash } = body;
      const answer = checkOut(
        data,
        { account, userId: user.external_id__c, vehicleId },
        {
          ...{ locationExtId, vehicleId, storedWashId, isRemoteWash, attendantId },
          wash: { washTypeId: body.washTypeId, offerIds: body.washTypeAddOnAvailableIds },
          interior: { washTypeId: body.interiorWashTypeId, offerIds: body.interiorWashTypeAddOnAvailableIds },
          detail: { washTypeId: body.detailWashTypeId, offerIds: body.detailWashTypeAddOnAvailableIds },
        },
        body.timezoneOffset,
      );
      return noteAtLane(data, body, answer);
    },
  ),

  post(
    'user/wash-wizard/validate-and-redeem',
    {
      ...WASH,
      ...PAYMENT,
      'interiorLaneId?': 'text',
      'hasAttachments?': 'flag',
      'interiorWashTypeId?': 'number',
      'interiorWashTypeAddOnAvailableIds?': ['number'],
      'detailWashTypeId?': 'number',
      'detailWashTypeAddOnAvailableIds?': ['number'],
    },
    call => {
      const { data, user, body } = call;
      if (!body.isRemoteWash) {
        const answer = handOver(data, findPaidCheckout(call), body.locationExtId);
        if (answer.type === EResponseType.Code) addInterior(call);
        return noteAtLane(data, body, answer);
      }

      const remoteWash = data.remoteWashes.find(
        ({ id, userId }) => id === body.checkoutId && userId === user.external_id__c,
      );
      return redeemRemoteWash(
        data,
        found(remoteWash, 'NOT_FOUND', `There is no remote wash ${body.checkoutId}.`),
        body.locationExtId,
      );
    },
  ),

  post('user/wash-wizard/validate-remote-wash-payment', { ...WASH, ...PAYMENT }, call => {
    const checkout = findPaidCheckout(call);
    handOver(call.data, checkout);
    return checkout.remoteWash && describeRemoteWash(checkout.remoteWash);
  }),
];

interface Visit {
  tunnelSessionId?: unknown;
  interiorLaneId?: string | null;
}

/** The car that stands there has its wash. */
function noteAtLane(data: SandboxData, { tunnelSessionId, interiorLaneId }: Visit, answer: CheckoutAnswer) {
  if (answer.type === EResponseType.Code && tunnelSessionId) {
    const session = findSession(data, String(tunnelSessionId));
    const id = answer.userActivity?.external_id__c;
    const place = PLACES[answer.washType?.cleaning_category__c ?? Exterior] ?? 'activityId';
    changeSession(data, session, {
      [place]: id,
      ...(place === 'interiorActivityId' && sendInside(session, interiorLaneId)),
    });
  }
  return answer;
}

/** A car that is washed goes on to the lane that staff have chosen, or waits for one. */
function sendInside({ statusId, interiorServiceStatusId }: SandboxTunnelSession, interiorLaneId?: string | null) {
  const { AtLoadingBelt, None, Pending } = EInteriorServiceTunnelSessionStatusId;
  if (interiorLaneId) return { interiorServiceStatusId: AtLoadingBelt, interiorLaneId };
  const isNext = statusId === ETunnelSessionStatusId.WashComplete && interiorServiceStatusId === None;
  return isNext && { interiorServiceStatusId: Pending };
}

const { Detail, Exterior, Interior } = EWashTypesCleaningCategory;

const PLACES: Partial<Record<EWashTypesCleaningCategory, WashPlace>> = {
  [Interior]: 'interiorActivityId',
  [Detail]: 'detailActivityId',
};

interface WithInterior {
  locationExtId: string;
  vehicleId?: number | null;
  tunnelSessionId?: unknown;
  interiorWashTypeId?: number | null;
  invoiceId?: string | null;
}

/** At the lanes a cleaning that was bought beside the wash is a visit of its own. */
function addInterior({ data, user, body }: Call<WithInterior>) {
  const { interiorWashTypeId: washTypeId, tunnelSessionId, locationExtId: locationId, vehicleId, invoiceId } = body;
  if (!washTypeId || !tunnelSessionId) return;
  const session = findSession(data, String(tunnelSessionId));
  if (session.interiorActivityId) return;
  const interior = issueCode(data, { userId: user.external_id__c, locationId, washTypeId, vehicleId, invoiceId });
  changeSession(data, session, { interiorActivityId: interior?.external_id__c });
}

function findPaidCheckout({
  data,
  user,
  body,
}: Call<{ checkoutId: number; invoiceId?: string | null }>): SandboxCheckout {
  const checkout = found(
    data.checkouts.find(({ id, userId }) => id === body.checkoutId && userId === user.external_id__c),
    'NOT_FOUND',
    `There is no checkout ${body.checkoutId}.`,
  );
  if (checkout.invoice?.id !== body.invoiceId) {
    throw new Refusal(EErrorId.InvoiceNotFound, `Checkout ${body.checkoutId} isn't paid with ${body.invoiceId}.`);
  }
  if (checkout.invoice) getPaidInvoice(data, user.external_id__c, checkout.invoice.id);
  return checkout;
}
