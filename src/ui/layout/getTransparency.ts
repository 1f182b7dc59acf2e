export type Transparency = keyof typeof OPACITY;

/** How opaque a background of that transparency is, from 0 to 1. */
export function getTransparency(transparency?: Transparency) {
  return (transparency && OPACITY[transparency]) ?? 1;
}

const OPACITY = { heavy: 0.85, medium: 0.62 };
