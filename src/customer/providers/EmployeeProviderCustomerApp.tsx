import type { PropsWithChildren } from 'react';
import { useUserContext } from '@/customer/user/UserContext';
import { EmployeeContextProvider } from '@/features/checkout/employees/EmployeeContext';
import { useEmployeeContextProvider } from '@/features/checkout/employees/useEmployeeContextProvider';

export function EmployeeProviderCustomerApp({ children }: PropsWithChildren) {
  const { external_id__c } = useUserContext().currentMobileUser;

  return (
    <EmployeeContextProvider value={useEmployeeContextProvider(external_id__c)}>{children}</EmployeeContextProvider>
  );
}
