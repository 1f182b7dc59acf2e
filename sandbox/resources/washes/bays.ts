import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

export const bays: Resource = [
  post('user/devices/get-devices', { 'locationId?': 'text' }, ({ data, body }) =>
    data.bays
      .filter(({ siteId }) => siteId === body.locationId)
      .map(({ siteId: _, pulsedDollars: __, ...device }) => device),
  ),

  post('user/devices/pulse-device', { deviceId: 'number', dollarAmount: 'number' }, ({ data, body }) => {
    const bay = data.bays.find(({ id }) => id === body.deviceId);
    found(bay, 'NOT_FOUND', `There is no device ${body.deviceId}.`).pulsedDollars += body.dollarAmount;
  }),
];
