/** The pictures of this make are drawn larger than all others. */
export function getIsLargeImage(make: string | undefined) {
  return make === 'SMART';
}
