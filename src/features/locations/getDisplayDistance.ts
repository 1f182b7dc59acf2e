const METERS_PER_MILE = 1609.34;
const FEET_PER_METER = 3.28084;

/** In feet where a mile would be too coarse. */
export function getDisplayDistance(meters: number) {
  const miles = meters / METERS_PER_MILE;
  if (miles < 0.1) return `${Math.round(meters * FEET_PER_METER)} ft`;
  return `${Math.round(miles * 10) / 10} mi`;
}
