import { post, type Resource } from '@sandbox/resources/Resource';
import { describeWashStatuses } from '@sandbox/washes/memberWashes';
import { describeOffers } from '@sandbox/washes/offers';

export const washData: Resource = [
  post(
    'user/wash-data/get-wash-wizard-data/:location',
    { timezoneOffset: 'number', 'vehicleId?': 'number', 'categoryExtIds?': ['text'], appId: 'number' },
    ({ data, user, account, params: { location = '' }, body: { vehicleId, timezoneOffset } }) => ({
      locationExtId: location,
      washTypesWithAddOns: describeOffers(data, location),
      washStatuses: describeWashStatuses(data, { account, userId: user.external_id__c, vehicleId }, timezoneOffset),
    }),
  ),
];
