import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import type { ZudButtonType } from './useGetButtonStyles';
import type { ZudFormSubmitProps } from './withFormSubmit';
import type { ZudButtonProps } from './ZudButtonBase';

/** One button of a dialog, a footer or a sheet, as screens describe it. What it has of a button's own wins over the mode. */
export type ZudAction = ZudButtonProps & {
  /** No two actions of one list have the same. */
  label: string;
  mode?: ZudActionMode;
  /** Leaves the action out of lists. */
  hide?: boolean;
  /** As wide as its place, which is the default. */
  isWide?: boolean;
  /** Makes it the button that submits the form around it. */
  submitButtonConfig?: ZudFormSubmitProps;
};

/** Any other word gives a text button. */
export type ZudActionMode = keyof typeof ACTION_MODES | 'text' | (string & {});

export function getButtonTypeAndColor(mode: ZudActionMode = 'text'): ButtonLook {
  return ACTION_MODES[mode as keyof typeof ACTION_MODES] ?? { buttonType: 'text', colorType: 'primary' };
}

type ButtonLook = { buttonType: ZudButtonType; colorType: ZudColorType };

const ACTION_MODES = {
  'principal-action': { buttonType: 'filled', colorType: 'accent' },
  accent: { buttonType: 'filled', colorType: 'accent' },
  'secondary-action-outlined': { buttonType: 'outlined', colorType: 'primary' },
  success: { buttonType: 'filled', colorType: 'success' },
  primary: { buttonType: 'filled', colorType: 'primary' },
  warning: { buttonType: 'filled', colorType: 'warning' },
  error: { buttonType: 'filled', colorType: 'error' },
} satisfies Record<string, ButtonLook>;
