import { post, type Resource } from '@sandbox/resources/Resource';

export const sites: Resource = [
  post('anonymous/dunbrisk-locations/get-dunbrisk-locations-for-mobile', {}, ({ data }) => data.sites),
];
