import { EAttendantPromoCodeApplicationMethodId } from '@/common';
import { useBrandingContext, useUserImpersonation } from '@/core';
import { useEmployeeContext } from './EmployeeContext';

const { ApplyOnlyToNewMemberships, ApplyOnlyToMigratingMemberships, ApplyToBothNewAndMigratingMemberships } =
  EAttendantPromoCodeApplicationMethodId;

/** Gives the code that an employee's customers get, for a membership that is new or that moves here from elsewhere. */
export function useGetEmployeePromoCode() {
  const { employee } = useEmployeeContext();
  const { impersonatingUserId } = useUserImpersonation();
  const method = useBrandingContext().attendantModeConfiguration?.promo_code_application_methodology;

  return (isMigrating: boolean) => {
    const applies =
      method === ApplyToBothNewAndMigratingMemberships ||
      method === (isMigrating ? ApplyOnlyToMigratingMemberships : ApplyOnlyToNewMemberships);
    return (impersonatingUserId && applies && employee?.promoCode) || null;
  };
}
