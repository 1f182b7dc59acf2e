/** What the function makes of each element, without the elements of which it makes nothing. */
export function mapFilterDefined<T, R>(list: readonly T[], map: (element: T) => R | null | undefined): R[] {
  return list.map(map).filter(result => result !== undefined && result !== null);
}
