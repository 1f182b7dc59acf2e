import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { ManageMembershipPausePlanScreenGlobal } from '@/features/membership-management/pause/ManageMembershipPausePlanScreenGlobal';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { forServedCustomer } from './forServedCustomer';
import { usePauseMembershipAttendantApp } from './usePauseMembershipAttendantApp';

export const ManageMembershipPausePlanScreenAttendantApp = forServedCustomer(PausePlan);

function PausePlan() {
  const { currentUser } = useAccountDataNullableAttendantApp();
  const pause = usePauseMembershipAttendantApp();

  if (!currentUser) return <SomethingWentWrongScreen customText="No user available" />;
  return <ManageMembershipPausePlanScreenGlobal {...pause} />;
}
