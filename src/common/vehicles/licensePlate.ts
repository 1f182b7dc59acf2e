export const LICENSE_PLATE_DEFAULT_MIN_LENGTH = 2;
export const LICENSE_PLATE_DEFAULT_MAX_LENGTH = 8;

export const licensePlateNumberAllowedCharsRegex = /^[A-Za-z0-9&]+$/;

/** A plate as it is kept: without the blanks and hyphens that stand on the car. */
export const compactPlate = (plate: string) => plate.replace(/[\s-]/g, '');

/** The tenant's own limits, where it has set any. */
export function getCustomLicensePlateNumberLengthRegex(minimum?: number | null, maximum?: number | null) {
  const min = minimum ?? LICENSE_PLATE_DEFAULT_MIN_LENGTH;
  const max = maximum ?? LICENSE_PLATE_DEFAULT_MAX_LENGTH;
  return new RegExp(`^.{${min},${max}}$`);
}
