export function formatLicensePlate(number?: string | null, state?: string | null) {
  return number && state ? `${state} ${number}` : number;
}
