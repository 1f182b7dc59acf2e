import { ManageMembershipPausePlanScreenGlobal } from '@/features/membership-management/pause/ManageMembershipPausePlanScreenGlobal';
import { usePauseMembershipCustomerApp } from './usePauseMembershipCustomerApp';

export function ManageMembershipPausePlanScreenCustomerApp() {
  return <ManageMembershipPausePlanScreenGlobal {...usePauseMembershipCustomerApp()} />;
}
