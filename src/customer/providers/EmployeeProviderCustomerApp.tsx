import type { PropsWithChildren } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { EmployeeContextProvider } from '@/features/checkout/employees/EmployeeContext';
import { useEmployeeContextProvider } from '@/features/checkout/employees/useEmployeeContextProvider';

export function EmployeeProviderCustomerApp({ children }: PropsWithChildren) {
  const { external_id__c } = useUserContext().currentMobileUser;
  const { isEmployee } = useAccountData();
  const value = useEmployeeContextProvider(external_id__c, isEmployee);

  return <EmployeeContextProvider value={value}>{children}</EmployeeContextProvider>;
}
