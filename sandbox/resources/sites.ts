import { post, type Resource } from './Resource';

export const sites: Resource = [
  post('anonymous/dunbrisk-locations/get-dunbrisk-locations-for-mobile', {}, ({ data }) => data.sites),
];
