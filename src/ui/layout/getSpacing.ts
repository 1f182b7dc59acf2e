/** Points in one unit of spacing. */
export const SPACING_MULTIPLE = 4;

/** Units of spacing in points. */
export function getSpacing(units: number): number;
export function getSpacing(units: number | undefined): number | undefined;
export function getSpacing(units: number | undefined) {
  return units === undefined ? undefined : units * SPACING_MULTIPLE;
}
