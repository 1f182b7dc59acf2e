import type { PropsWithChildren } from 'react';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { EmployeeContextProvider } from '@/features/checkout/employees/EmployeeContext';
import { useEmployeeContextProvider } from '@/features/checkout/employees/useEmployeeContextProvider';

/** Staff sell with their own promo code, never with the customer's. */
export function EmployeeProviderAttendantApp({ children }: PropsWithChildren) {
  const { attendantZudContext } = useAttendantContext();
  const value = useEmployeeContextProvider(attendantZudContext?.mobileUser.external_id__c);

  return <EmployeeContextProvider value={value}>{children}</EmployeeContextProvider>;
}
