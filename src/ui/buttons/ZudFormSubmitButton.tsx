import { TEST_IDS } from '@/core';
import { withFormSubmit } from './withFormSubmit';
import { ZudButton } from './ZudButton';
import type { ZudButtonProps } from './ZudButtonBase';

export const SUBMIT_BUTTON_DEFAULTS: ZudButtonProps = {
  size: 'md',
  buttonType: 'filled',
  colorType: 'accent',
  testID: TEST_IDS.ZudFormSubmitButton_Button,
};

export const ZudFormSubmitButton = withFormSubmit(ZudButton, SUBMIT_BUTTON_DEFAULTS);
