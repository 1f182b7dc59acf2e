import { EConfigurableText } from '@/common';
import type { NewCustomer } from './creation/NewCustomer';
import type { QuickSignupConfig } from './quick-sign-up/useQuickSignupConfig';

/** What is said on a view, in the tenant's words. */
export interface ViewTexts {
  headerKey?: EConfigurableText;
  subheaderKey?: EConfigurableText;
}

export interface ButtonTexts extends ViewTexts {
  buttonKey: EConfigurableText;
}

/** The views on which somebody new is taken down. Only where something can follow without them can they be skipped. */
export interface CreateCustomerConfig {
  editCustomerInfo: ButtonTexts & { onSkip?: () => unknown };
  sendText: ButtonTexts;
  editEmail: ButtonTexts & { onComplete: (customer: NewCustomer) => Promise<unknown>; onSkip?: () => unknown };
  viewCustomerInfo: ViewTexts & { onContinue: () => unknown };
  /** All on one screen. */
  quickSignUp?: QuickSignupConfig;
}

/** While the customer is to answer by text, and where staff type in their e-mail address. */
export const RECEIVE_EMAIL_TEXTS = {
  headerKey: EConfigurableText.AmWizardReceiveEmailResponseHeader,
  subheaderKey: EConfigurableText.AmWizardReceiveEmailResponseSubHeader,
  buttonKey: EConfigurableText.AmWizardReceiveEmailResponseManualEnterButton,
};
export const TYPED_EMAIL_TEXTS = {
  headerKey: EConfigurableText.AmWizardNoEmailReceivedHeader,
  subheaderKey: EConfigurableText.AmWizardNoEmailReceivedSubHeader,
  buttonKey: EConfigurableText.AmWizardNoEmailReceivedConfirmButton,
};
