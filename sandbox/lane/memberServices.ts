import { post, type Resource } from '@sandbox/resources/Resource';
import { describeMember, listWashes } from './sessionReads';

const customer = { userId: 'text', accountId: 'text', 'vehicleId?': 'number' } as const;

/** The same as of a session's customer, for one whose car isn't at the lanes. */
export const memberServices: Resource = [
  post('attendant/member-service-activity/get-member-data', customer, ({ data, body: { userId, vehicleId = null } }) =>
    describeMember(data, { userId, vehicleId }),
  ),

  post(
    'attendant/member-service-activity/get-wash-history',
    { ...customer, numberOfDays: 'number' },
    ({ data, body: { userId, vehicleId = null, numberOfDays } }) =>
      listWashes(data, { userId, vehicleId }, numberOfDays),
  ),
];
