/** What a vehicle is described by. Each level offers what the vehicle data has for the levels before it. */
export const VEHICLE_FORM_STANDARD_LOOKUP_FIELDS = ['year', 'make', 'model', 'body', 'color'] as const;

export type VehicleLevel = (typeof VEHICLE_FORM_STANDARD_LOOKUP_FIELDS)[number];

export function forEachLevel<Value>(value: Value): Record<VehicleLevel, Value> {
  return { year: value, make: value, model: value, body: value, color: value };
}

/** Where the customer's own entry stands when the level itself holds `CUSTOM_VALUE`. */
export const VEHICLE_FORM_CUSTOM_FIELD_MAP = {
  year: 'yearCustom',
  make: 'makeCustom',
  model: 'modelCustom',
  body: 'bodyCustom',
  color: 'colorCustom',
} as const satisfies Record<VehicleLevel, string>;

interface CascadingFields {
  parentFields: VehicleLevel[];
  /** What a change of the level takes along. */
  cascadingFields: VehicleLevel[];
  cascadingCustomFields: (typeof VEHICLE_FORM_CUSTOM_FIELD_MAP)[VehicleLevel][];
}

export const VEHICLE_FORM_CASCADE_MAP: Record<VehicleLevel, CascadingFields> = {
  year: getVehicleFormCascadingFields('year'),
  make: getVehicleFormCascadingFields('make'),
  model: getVehicleFormCascadingFields('model'),
  body: getVehicleFormCascadingFields('body'),
  color: getVehicleFormCascadingFields('color'),
};

function getVehicleFormCascadingFields(level: VehicleLevel): CascadingFields {
  const index = VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.indexOf(level);
  const fromHere = VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.slice(index);
  return {
    parentFields: VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.slice(0, index),
    cascadingFields: fromHere.slice(1),
    cascadingCustomFields: fromHere.map(field => VEHICLE_FORM_CUSTOM_FIELD_MAP[field]),
  };
}
