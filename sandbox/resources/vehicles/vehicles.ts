import type { SandboxData } from '@sandbox/data/createData';
import { nextId } from '@sandbox/data/nextId';
import { getVehicleImages, type VehicleColor } from '@sandbox/data/vehicleModels';
import { describeVehicle } from '@sandbox/resources/accounts/describeUser';
import { post, type Resource } from '@sandbox/resources/Resource';

export const vehicles: Resource = [
  // Staff may ask for those of any customer.
  post('public/user/get-all-user-vehicles', { 'userExtId?': 'text' }, ({ data, person, user, body: { userExtId } }) => {
    const owner = (person?.groups.length && userExtId) || user.external_id__c;
    return data.accounts
      .filter(({ members }) => members.some(({ userId }) => userId === owner))
      .flatMap(account => account.vehicles.map(vehicle => describeVehicle(account, vehicle)));
  }),

  post('user/evox/get-color-data', { colorIds: ['number'] }, ({ data, body }) => {
    const wanted = new Set(body.colorIds);
    return data.vehicleColors.filter(({ id }) => wanted.has(id)).map(color => describeColor(data, color));
  }),

  post(
    'user/evox/create-custom-vehicle',
    { year: 'anything', make: 'text', model: 'text', body: 'text', colorName: 'text' },
    ({ data, body: { year, colorName, ...model } }) => {
      const vif = { id: nextId(data.vehicleModels), year: Number(year), ...model, isOwnEntry: true };
      const color = { id: nextId(data.vehicleColors), vif_id: vif.id, name: colorName, simple_name: colorName };
      data.vehicleModels.push(vif);
      data.vehicleColors.push(color);
      return { color };
    },
  ),

  post(
    'user/vehicle/add-migrated-vehicle',
    { vehicleId: 'number', 'licensePlateState?': 'text', 'licensePlateNumber?': 'text' },
    () => undefined,
  ),
];

function describeColor(data: SandboxData, color: VehicleColor) {
  const vif = data.vehicleModels.find(({ id }) => id === color.vif_id);
  return { color, vif, images: vif ? getVehicleImages(color, vif) : [] };
}
