import { calculateHasJoined, EErrorId } from '@/common';
import { type AccountContextRecord, ConnectionError, type StripeSubscription } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { createOnce } from './createOnce';
import { OtherPlanError } from './OtherPlanError';

/** What a vehicle, or an account that is charged as a whole, is a member of. */
interface HeldPlan {
  subscription?: StripeSubscription | null;
  /** After the next billing, where a change lies ahead. */
  priceId?: number | null;
}

export const getPlanOfAccount = ({ subscription, userPrimary }: AccountContextRecord): HeldPlan => ({
  subscription,
  priceId: userPrimary?.mobileUserAccount.price_id,
});

export const getPlanOfVehicle =
  (id: number) =>
  (account: AccountContextRecord): HeldPlan => {
    const held = account.accountVehicles.find(({ vehicleId }) => vehicleId === id);
    return { subscription: held?.subscription, priceId: held?.vehicle.price_id };
  };

interface Steps<Answer> {
  priceId: number;
  send: () => Promise<Answer>;
  getAccount: () => Promise<AccountContextRecord>;
  getPlan: (account: AccountContextRecord) => HeldPlan;
}

/** Joins at a place, such as an account or one vehicle of it. A membership that is there already is not bought again. */
export function joinPlanOnce(place: string, { priceId, send, getAccount, getPlan }: Steps<StripeSubscription>) {
  return createOnce(place, {
    create: send,
    async find() {
      const held = getPlan(await getAccount());
      if (!held.subscription || !calculateHasJoined(held.subscription)) return undefined;
      // Bought by an attempt for another plan, or by somebody else.
      if (held.priceId && held.priceId !== priceId) throw new OtherPlanError();
      return held.subscription;
    },
    refusalOfSecond: EErrorId.VehicleAlreadySubscribed,
  });
}

/** Moves a membership to another price. Where the answer is lost, the account tells whether that has happened. */
export async function changePlanOnce({ priceId, send, getAccount, getPlan }: Steps<AccountContextRecord>) {
  return send().catch(async error => {
    if (!(error instanceof ConnectionError)) throw error;
    const account = await getAccount().catch(cause => Promise.reject(new PaymentUncertainError(cause)));
    if (getPlan(account).priceId !== priceId) throw error;
    return account;
  });
}
