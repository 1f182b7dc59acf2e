import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsGlobal } from '@/features/garage/useHasManageGaragePermissionsGlobal';

export function useHasManageGaragePermissionsCustomerApp() {
  return useHasManageGaragePermissionsGlobal(useAccountData());
}
