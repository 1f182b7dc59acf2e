export type ZudModalWidth = 'full' | 'large' | 'medium' | 'small';
export type ZudModalHeight = 'full' | 'extra-large' | 'large' | 'medium' | 'small';

/** No dialog is wider than this share of the window. */
export const MODAL_MAX_WIDTH_SHARE = 0.9;

/** The width of a dialog's box as a share of the window; none when it follows its content. */
export function getModalWidthShare(isTablet: boolean, width?: ZudModalWidth) {
  return width && WIDTH_SHARES[width][isTablet ? 'tablet' : 'phone'];
}

/** The height in points of a dialog as a whole. Its body has what the header and the actions leave, and scrolls. */
export function getModalHeight(
  height: ZudModalHeight,
  { windowHeight, insets }: { windowHeight: number; insets: number },
) {
  return Math.min(HEIGHT_SHARES[height] * windowHeight, 0.95 * (windowHeight - insets));
}

const WIDTH_SHARES = {
  full: { tablet: 1, phone: 1 },
  large: { tablet: 0.8, phone: 0.9 },
  medium: { tablet: 0.6, phone: 0.8 },
  small: { tablet: 0.4, phone: 0.6 },
};

const HEIGHT_SHARES = { full: 0.95, 'extra-large': 0.8, large: 0.6, medium: 0.4, small: 0.2 };
