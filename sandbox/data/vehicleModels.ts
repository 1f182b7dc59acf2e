import { EEvoxImageType } from '@/common';

/** A model of one year, as the vehicle data names it ("vehicle identification"). */
export type VehicleModel = { id: number; year: number; make: string; model: string; body: string };

export type VehicleColor = { id: number; vif_id: number; name: string; simple_name: string };

export function createVehicleModels(): VehicleModel[] {
  return YEARS.flatMap((year, yearIndex) =>
    MODELS.map(([make, model, body], index) => ({ id: yearIndex * 100 + index + 1, year, make, model, body })),
  );
}

export function createVehicleColors(models: VehicleModel[]): VehicleColor[] {
  return models.flatMap(({ id }) =>
    Object.entries(COLOR_NAMES).map(([simple_name, name], index) => ({
      id: id * 10 + index,
      vif_id: id,
      name,
      simple_name,
    })),
  );
}

/** Own entries of customers have no pictures. */
export function getVehicleImages({ simple_name }: VehicleColor, model: VehicleModel) {
  if (!MODELS.some(([make, name]) => make === model.make && name === model.model)) return [];
  const address = `sandbox://images/car/${encodeURIComponent(model.body.toLowerCase())}/${simple_name.toLowerCase()}`;
  return [
    { image_type_id: EEvoxImageType.Side, url: `${address}/side.svg` },
    { image_type_id: EEvoxImageType.ThreeQuarter, url: `${address}/three-quarter.svg` },
  ];
}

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
] as const;

const COLOR_NAMES = {
  Black: 'Midnight Black',
  Blue: 'Lake Blue',
  Gray: 'Granite Gray',
  Green: 'Pine Green',
  Red: 'Barn Red',
  White: 'Glacier White',
};
