/** The bodies to choose from by hand. Vehicles are stored with these values, mixed letter case and all. */
export const _CUSTOM_ITEMS_BODY = [
  { label: 'Cargo Van', value: 'cargo van' },
  { label: 'Convertible', value: 'Convertible' },
  { label: 'Coupe', value: 'coupe' },
  { label: 'CUV', value: 'CUV' },
  { label: 'Hatchback', value: 'hatchback' },
  { label: 'Minivan', value: 'minivan' },
  { label: 'Passenger Van', value: 'passenger van' },
  { label: 'Pickup', value: 'pickup' },
  { label: 'Roadster', value: 'roadster' },
  { label: 'Sedan', value: 'Sedan' },
  { label: 'Specialty', value: 'specialty' },
  { label: 'SUT', value: 'SUT' },
  { label: 'SUV', value: 'SUV' },
  { label: 'Wagon', value: 'wagon' },
];

export const _CUSTOM_ITEMS_COLOR = [
  { label: 'Beige', value: 'Beige' },
  { label: 'Black', value: 'Black' },
  { label: 'Blue', value: 'Blue' },
  { label: 'Brown', value: 'Brown' },
  { label: 'Gold', value: 'Gold' },
  { label: 'Gray', value: 'Gray' },
  { label: 'Green', value: 'Green' },
  { label: 'Orange', value: 'Orange' },
  { label: 'Purple', value: 'Purple' },
  { label: 'Red', value: 'Red' },
  { label: 'Silver', value: 'Silver' },
  { label: 'White', value: 'White' },
  { label: 'Yellow', value: 'Yellow' },
];
