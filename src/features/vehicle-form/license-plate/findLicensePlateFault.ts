import {
  getCustomLicensePlateNumberLengthRegex,
  LICENSE_PLATE_DEFAULT_MAX_LENGTH,
  LICENSE_PLATE_DEFAULT_MIN_LENGTH,
  licensePlateNumberAllowedCharsRegex,
} from '@/common';
import type { TenantInformation } from '@/core';

type LengthLimits = Partial<Pick<TenantInformation, 'license_plate_char_min' | 'license_plate_char_max'>>;

/** Says what is wrong with a plate's number by itself. */
export function findLicensePlateFault(plate: string, limits?: LengthLimits | null) {
  const { minimum, maximum } = getLengthLimits(limits);
  if (!getCustomLicensePlateNumberLengthRegex(minimum, maximum).test(plate)) {
    return `License plate number must be between ${minimum} and ${maximum} characters`;
  }
  if (!licensePlateNumberAllowedCharsRegex.test(plate)) {
    return 'License plate can only contain letters, numbers, and ampersand';
  }
  return undefined;
}

function getLengthLimits(limits?: LengthLimits | null) {
  const minimum = limits?.license_plate_char_min ?? LICENSE_PLATE_DEFAULT_MIN_LENGTH;
  const maximum = limits?.license_plate_char_max ?? LICENSE_PLATE_DEFAULT_MAX_LENGTH;
  // Limits that no plate can keep are a slip of the tenant's, and must not keep all customers out.
  return minimum <= maximum
    ? { minimum, maximum }
    : { minimum: LICENSE_PLATE_DEFAULT_MIN_LENGTH, maximum: LICENSE_PLATE_DEFAULT_MAX_LENGTH };
}
