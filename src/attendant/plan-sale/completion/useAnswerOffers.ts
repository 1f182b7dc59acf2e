import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { goOn } from '@/features/checkout/paying/goOn';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';

/** A purchase takes the offers that the customer had at its press: to stay a member, and that of their visit. */
export function useAnswerOffers() {
  const { maybeRespondRetentionOffer } = useRetentionOffer();
  const { maybeUpdateRealTimeOfferStatusOnCheckoutComplete } = useTunnelSessionsContext();
  const subscriptionId = useAccountDataNullableAttendantApp().selectedSubscription?.id;

  return async () => {
    await goOn(() => subscriptionId && maybeRespondRetentionOffer(subscriptionId, true));
    await maybeUpdateRealTimeOfferStatusOnCheckoutComplete();
  };
}
