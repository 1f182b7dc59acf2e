import type { SandboxData } from '@sandbox/data/createData';
import { SAMPLE_REGISTRATION, type VehicleModel } from '@sandbox/data/vehicleModels';
import { get, post, type Resource } from '@sandbox/resources/Resource';

/** What there is to choose from when a vehicle is described: each level has what fits to those before it. */
export const vehicleData: Resource = [
  get('user/evox/get-years', ({ data }) => listValues(data, 'year')),

  post('user/evox/get-makes', { year: 'number' }, ({ data, body }) => listValues(data, 'make', body)),

  post('user/evox/get-models', { year: 'number', make: 'text' }, ({ data, body }) => listValues(data, 'model', body)),

  post('user/evox/get-bodies', { year: 'number', make: 'text', model: 'text' }, ({ data, body }) =>
    listValues(data, 'body', body),
  ),

  post(
    'user/evox/get-colors',
    { year: 'number', make: 'text', model: 'text', body: 'text' },
    ({ data, body: vehicle }) => {
      const ids = new Set(findModels(data, vehicle).map(({ id }) => id));
      return data.vehicleColors.filter(({ vif_id }) => ids.has(vif_id));
    },
  ),

  post(
    'user/evox/look-up-license-plate',
    { licensePlateState: 'text', licensePlateNumber: 'text' },
    ({ data, body: { licensePlateState, licensePlateNumber } }) => {
      const registered = [SAMPLE_REGISTRATION, ...data.accounts.flatMap(({ vehicles }) => vehicles)].find(
        vehicle =>
          vehicle.license_plate_state === licensePlateState && vehicle.license_plate_number === licensePlateNumber,
      );
      const evoxVehicle = data.vehicleModels.find(({ id }) => id === registered?.vif_id);
      return { success: Boolean(evoxVehicle), evoxVehicle };
    },
  ),
];

function listValues(data: SandboxData, level: 'year' | 'make' | 'model' | 'body', above: Partial<VehicleModel> = {}) {
  return [...new Set(findModels(data, above).map(model => model[level]))];
}

function findModels(data: SandboxData, { year, make, model, body }: Partial<VehicleModel>) {
  return data.vehicleModels.filter(
    candidate =>
      !candidate.isOwnEntry &&
      (year === undefined || candidate.year === year) &&
      (make === undefined || candidate.make === make) &&
      (model === undefined || candidate.model === model) &&
      (body === undefined || candidate.body === body),
  );
}
