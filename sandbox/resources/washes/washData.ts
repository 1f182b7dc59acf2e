import { post, type Resource } from '@sandbox/resources/Resource';
import { describeWashStatuses } from '@sandbox/washes/memberWashes';
import { describeOffers } from '@sandbox/washes/offers';

export const washData: Resource = [
  post(
    'user/wash-data/get-wash-wizard-data/:location',
    { timezoneOffset: 'number', 'vehicleId?': 'number', 'categoryExtIds?': ['text'], appId: 'number' },
    ({ data, user, account, params: { location = '' }, body: { vehicleId, timezoneOffset, categoryExtIds } }) => ({
      locationExtId: location,
      washTypesWithAddOns: describeOffers(data, location, categoryExtIds),
      washStatuses: describeWashStatuses(data, { account, userId: user.external_id__c, vehicleId }, timezoneOffset),
    }),
  ),
  post(
    'user/wash-data/get-wash-data',
    { locationExtId: 'text', services: ['text'], 'categoryExtIds?': ['text'], appId: 'number' },
    ({ data, body: { locationExtId, services, categoryExtIds } }) =>
      describeOffers(data, locationExtId, categoryExtIds).filter(({ service__c }) =>
        services.some(service => service === service__c),
      ),
  ),
];
