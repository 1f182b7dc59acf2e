import { get, type Resource } from '@sandbox/resources/Resource';

/** Stands in for the geocoder of a phone, which browsers lack. The platform has no such call. */
export const samplePlaces: Resource = [
  get('anonymous/sample-places/:address', ({ data, params }) => {
    const address = params.address?.trim().toLowerCase() ?? '';
    if (CITY_CENTRE.names.includes(address)) return CITY_CENTRE.place;

    const site = data.sites.find(({ street1__c, zip_code__c }) =>
      [street1__c, zip_code__c].some(text => text?.toLowerCase() === address),
    );
    return (
      site && {
        latitude: site.geolocation__latitude__s,
        longitude: site.geolocation__longitude__s,
      }
    );
  }),
];

const CITY_CENTRE = {
  names: ['53703', 'madison', 'madison, wi'],
  place: { latitude: 43.0747, longitude: -89.3844 },
};
