import { EEvoxImageType } from '@/common';

/** A model of one year, as the vehicle data names it ("vehicle identification"). */
export type VehicleModel = {
  id: number;
  year: number;
  make: string;
  model: string;
  body: string;
  /** A customer has entered this model, so it is offered to nobody else. */
  isOwnEntry?: boolean;
};

export type VehicleColor = { id: number; vif_id: number; name: string; simple_name: string };

export function createVehicleModels(): VehicleModel[] {
  const models = YEARS.flatMap((year, yearIndex) =>
    MODELS.map(([make, model, body], index) => ({ id: yearIndex * 100 + index + 1, year, make, model, body })),
  );
  return [...models, ONLY_OF_ITS_YEAR];
}

export function createVehicleColors(models: VehicleModel[]): VehicleColor[] {
  return models.flatMap(({ id }) => {
    const colors = Object.entries(COLOR_NAMES).map(([simple_name, name], index) => ({
      id: id * 10 + index,
      vif_id: id,
      name,
      simple_name,
    }));
    return id === ONLY_OF_ITS_YEAR.id ? colors.slice(0, 1) : colors;
  });
}

/** Own entries of customers have no pictures. */
export function getVehicleImages({ simple_name }: VehicleColor, model: VehicleModel) {
  if (model.isOwnEntry) return [];
  const address = `sandbox://images/car/${encodeURIComponent(model.body.toLowerCase())}/${simple_name.toLowerCase()}`;
  return [
    { image_type_id: EEvoxImageType.Side, url: `${address}/side.svg` },
    { image_type_id: EEvoxImageType.ThreeQuarter, url: `${address}/three-quarter.svg` },
  ];
}

/** A vehicle that is no customer's yet, by its plate. */
export const SAMPLE_REGISTRATION = {
  license_plate_state: 'WI',
  license_plate_number: 'RTE151',
  vif_id: 710,
};

const YEARS = Array.from({ length: 12 }, (_, index) => 2014 + index);

const MODELS = [
  ['Chevrolet', 'Silverado 1500', 'Pickup'],
  ['Ford', 'Escape', 'SUV'],
  ['Ford', 'F-150', 'Pickup'],
  ['Honda', 'Civic', 'Sedan'],
  ['Honda', 'Odyssey', 'Minivan'],
  ['Hyundai', 'Elantra', 'Sedan'],
  ['Mazda', 'MX-5', 'Convertible'],
  ['Subaru', 'Outback', 'Wagon'],
  ['Toyota', 'Camry', 'Sedan'],
  ['Toyota', 'RAV4', 'SUV'],
  ['Volkswagen', 'Golf', 'Hatchback'],
  ['Honda', 'Civic', 'Hatchback'],
] as const;

/** It comes in one colour, so whoever chooses its year has chosen it. */
const ONLY_OF_ITS_YEAR = { id: 1201, year: 2013, make: 'Tesla', model: 'Model S', body: 'Sedan' };

const COLOR_NAMES = {
  Black: 'Midnight Black',
  Blue: 'Lake Blue',
  Gray: 'Granite Gray',
  Green: 'Pine Green',
  Red: 'Barn Red',
  White: 'Glacier White',
};
