import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useHasManageGaragePermissionsGlobal } from '@/features/garage/useHasManageGaragePermissionsGlobal';

export function useHasManageGaragePermissionsAttendantApp() {
  const { isFleet, isPrimaryAccountHolder, isFleetPayPerWash } = useAccountDataNullableAttendantApp();
  return useHasManageGaragePermissionsGlobal({
    isFleet: !!isFleet,
    isPrimaryAccountHolder: !!isPrimaryAccountHolder,
    isFleetPayPerWash: !!isFleetPayPerWash,
  });
}
