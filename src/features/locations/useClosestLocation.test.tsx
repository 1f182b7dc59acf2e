import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { LocationContextProvider } from './LocationContext';
import { useClosestLocation } from './useClosestLocation';

const HERE = { currentLocation: { external_id__c: 'here' } };
const NEAR = { closestLocationByGeoLocation: { external_id__c: 'near' } };
const HOME = { closestLocationByZipCode: { external_id__c: 'home' } };

test.each([
  ['at a site, wherever they live', { ...HERE, ...NEAR, ...HOME }, 'here'],
  ['on the road', { ...NEAR, ...HOME }, 'near'],
  ['who does not tell where they are', HOME, 'home'],
])('the prices and offers for someone %s are those of one site', (_, location, expected) => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <LocationContextProvider value={location as never}>{children}</LocationContextProvider>
  );
  const { result } = renderHook(useClosestLocation, { wrapper });
  expect(result.current.closest_location_external_id).toBe(expected);
});
