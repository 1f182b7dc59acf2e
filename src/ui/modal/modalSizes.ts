export type ZudModalWidth = 'full' | 'large' | 'medium' | 'small';
export type ZudModalHeight = 'full' | 'extra-large' | 'large' | 'medium' | 'small';

/** No dialog is wider than this share of the window. */
export const MODAL_MAX_WIDTH_SHARE = 0.9;

/** The width of a dialog's box as a share of the window; none when it follows its content. */
export function getModalWidthShare(isTablet: boolean, width?: ZudModalWidth) {
  return width && WIDTH_SHARES[width][isTablet ? 'tablet' : 'phone'];
}

/** The room in points for a dialog's body, when the dialog as a whole takes the given share of the window. */
export function getModalBodyHeight(
  height: ZudModalHeight,
  { windowHeight, hasHeader, hasActions }: { windowHeight: number; hasHeader: boolean; hasActions: boolean },
) {
  const room = HEIGHT_SHARES[height] * windowHeight - (hasHeader ? 50 : 0) - (hasActions ? 150 : 0);
  // Header and actions alone can be higher than a small dialog on a phone.
  return Math.max(room, MIN_BODY_HEIGHT);
}

const MIN_BODY_HEIGHT = 100;

const WIDTH_SHARES = {
  full: { tablet: 1, phone: 1 },
  large: { tablet: 0.8, phone: 0.9 },
  medium: { tablet: 0.6, phone: 0.8 },
  small: { tablet: 0.4, phone: 0.6 },
};

const HEIGHT_SHARES = { full: 0.95, 'extra-large': 0.8, large: 0.6, medium: 0.4, small: 0.2 };
