/**
 * The device's own offset from UTC in whole hours, east positive. The longitude, at four minutes a degree, only moves
 * the moment at which the offset is read, which tells near a change to or from daylight-saving time.
 */
export function getTimezoneOffsetFromLongitude(longitude: number): number {
  const moment = new Date(Date.now() + longitude * 4 * 60_000);
  // `0 -` and not a bare minus: an offset of none is 0, not -0.
  return 0 - Math.floor(moment.getTimezoneOffset() / 60);
}
