import { type PropsWithChildren, useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { IsLoading } from '@/core';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { useKeptSite } from '@/features/locations/useKeptSite';
import { useLocationContextProvider } from '@/features/locations/useLocationContextProvider';

/** Everything in the attendant app is about a site, so it waits until it's known which one is the closest. */
export function LocationProviderAttendantApp({ children }: PropsWithChildren) {
  const { billing_zip_code, zip_code__c } = useUserContextAttendantApp().apiUserZudContext?.mobileUser ?? {};
  const value = useLocationContextProvider({ userZipCode: billing_zip_code || zip_code__c });
  const { customer, sessionId, sale } = useServed().served;
  const isServing = !!customer || !!sessionId;
  // A tablet that drifts off its site would lose the car that is being served. One visit may see several sales.
  const siteOfSale = useKeptSite(value, isServing && (sessionId ?? sale));
  const currentLocation = isServing ? siteOfSale : value.currentLocation;
  const [isOpen, setIsOpen] = useState(false);
  // Only the first time: later the site may change under a sale.
  if (!isOpen && !value.loadingClosestLocationByGeoLocation) setIsOpen(true);

  return (
    <LocationContextProvider value={{ ...value, currentLocation }}>
      {isOpen ? children : <IsLoading />}
    </LocationContextProvider>
  );
}
