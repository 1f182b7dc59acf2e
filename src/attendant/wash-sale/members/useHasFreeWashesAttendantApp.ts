import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useHasFreeWashesGlobal } from '@/features/wash-choice/free-washes/useHasFreeWashesGlobal';

/** The washes that the customer at the lane has free. Nobody is there on trial. */
export function useHasFreeWashesAttendantApp() {
  const { selectedSubscription } = useAccountDataNullableAttendantApp();
  return useHasFreeWashesGlobal({
    isMemberOrTrial: !!selectedSubscription,
    isTrial: false,
    subscription: selectedSubscription,
  });
}
