import { post, type Resource } from '@sandbox/resources/Resource';

/** What staff sell beside washes. */
export const merchandise: Resource = [
  post('user/merchandise/get-merchandise', { locationId: 'text' }, ({ data, body: { locationId } }) =>
    data.merchandise.filter(({ soldAt }) => soldAt.includes(locationId)).map(({ soldAt: _, ...product }) => product),
  ),
];
