/** The two lines that name a vehicle. */
export function nameVehicle({ make, model }: { make: string; model: string }) {
  if (isUnknown(make) && make === model) return { make: '', model: 'Make & Model Unknown' };
  return { make: isUnknown(make) ? '' : make, model: isUnknown(model) ? '' : model };
}

/** The vehicle data writes "undefined" for a name that it doesn't have. */
const isUnknown = (name: string) => name === 'Unknown' || name === 'undefined';
