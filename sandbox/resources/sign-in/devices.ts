import { post, type Resource } from '@sandbox/resources/Resource';

/** What the app tells of the devices it runs on. */
export const devices: Resource = [
  post(
    'user/mobile-app-activity/log-user-login',
    {
      device_type__c: 'text',
      ota_and_build_version: 'text',
      'closest_location_external_id?': 'text',
      'latitude?': 'number',
      'longitude?': 'number',
      'device_brand?': 'text',
      'device_model?': 'text',
      'device_os_version?': 'text',
      'carrier_name?': 'text',
      'cellular_generation?': 'text',
    },
    ({ data, body }) => {
      data.reports.logins.push(body);
    },
  ),

  post(
    'user/expo-push-token/create-or-update-token',
    { 'token?': 'text', projectName: 'text', deviceKey: 'text' },
    ({ data, body }) => {
      data.reports.pushTokens.push(body);
    },
  ),
];
