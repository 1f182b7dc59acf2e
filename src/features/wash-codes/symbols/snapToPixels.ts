/** The next smaller length that is whole pixels: between them the edges of a code would be grey. */
export function snapToPixels(points: number, pixelsPerPoint: number) {
  const pixels = Math.floor(points * pixelsPerPoint);
  return pixels ? pixels / pixelsPerPoint : points;
}
