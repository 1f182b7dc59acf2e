import type { PropsWithChildren } from 'react';
import { useUserContext } from '@/customer/user/UserContext';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { useLocationContextProvider } from '@/features/locations/useLocationContextProvider';

export function LocationProviderCustomerApp({ children }: PropsWithChildren) {
  const { billing_zip_code, zip_code__c } = useUserContext().currentMobileUser;
  const value = useLocationContextProvider({ userZipCode: billing_zip_code || zip_code__c });

  return <LocationContextProvider value={value}>{children}</LocationContextProvider>;
}
