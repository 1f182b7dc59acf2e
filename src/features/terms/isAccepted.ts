import type { Acknowledgment } from './Acknowledgment';

/**
 * Whether the user has accepted the present version. Where each use asks anew, only an acceptance given here counts:
 * comparing the server's time of it with the device's clock would fail on a clock that is wrong.
 */
export function isAccepted(
  { always_require_acceptance, acknowledgmentAcceptances, lastmodifieddate }: Acknowledgment,
  isAcceptedHere: boolean,
) {
  if (always_require_acceptance) return isAcceptedHere;
  const [latest] = acknowledgmentAcceptances ?? [];
  return latest !== undefined && Date.parse(latest.createddate) > Date.parse(lastmodifieddate);
}
