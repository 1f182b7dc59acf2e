import { withFormSubmit } from './withFormSubmit';
import { ZudButtonWide } from './ZudButtonWide';
import { SUBMIT_BUTTON_DEFAULTS } from './ZudFormSubmitButton';

export const ZudWideFormSubmitButton = withFormSubmit(ZudButtonWide, SUBMIT_BUTTON_DEFAULTS);
