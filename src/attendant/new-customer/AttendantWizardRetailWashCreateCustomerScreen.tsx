import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useRetailWashNavToCheckout } from '@/attendant/wash-sale/checkout/RetailWashNavToCheckoutContext';
import { EAddOnType, EAttendantModeWizardRetailWashApproach, EConfigurableText } from '@/common';
import { useBrandingContext } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { AttendantWizardCreateCustomerRouter } from './AttendantWizardCreateCustomerRouter';
import { RECEIVE_EMAIL_TEXTS, TYPED_EMAIL_TEXTS } from './CreateCustomerConfig';
import { useAttendantWizardCreateUser } from './creation/useAttendantWizardCreateUser';
import { EQuickSignUpType } from './quick-sign-up/EQuickSignUpType';
import { useQuickSignupConfig } from './quick-sign-up/useQuickSignupConfig';

/** Takes down who buys a single wash, before they pay. */
export function AttendantWizardRetailWashCreateCustomerScreen() {
  const approach = useBrandingContext().attendantModeConfiguration?.attendant_mode_wizard_retail_wash_approach;
  const { getAvailableAddOns, washSelections } = useGetWashContext();
  const goToCheckout = useRetailWashNavToCheckout();
  const openInWizard = useOpenInWizard();
  const onSkip = approach === EAttendantModeWizardRetailWashApproach.AccountCreationOnly ? undefined : goToCheckout;

  /** Whoever has an account from now on may be offered another wash on top. */
  const goOn = () => {
    const addOns = washSelections.washType ? getAvailableAddOns(washSelections.washType) : [];
    const hasAnotherWash = addOns.some(({ type }) => type === EAddOnType.AdditionalWash);
    if (hasAnotherWash) openInWizard(EAttendantWizardScreens.SelectAddOns, { additionalWashOnly: true });
    else goToCheckout();
  };
  const create = useAttendantWizardCreateUser(goOn, EQuickSignUpType.Contact);

  const header = {
    headerKey: EConfigurableText.AmWizardRetailAccountCreateHeader,
    subheaderKey: EConfigurableText.AmWizardRetailAccountCreateSubHeader,
  };
  const quickSignUp = useQuickSignupConfig({
    ...header,
    signUpType: EQuickSignUpType.Contact,
    sendTextButtonKey: EConfigurableText.AmWizardRetailAccountCreateSendTextButton,
    consentHeaderKey: EConfigurableText.AmWizardRetailAccountCreatePromotionTextOptInHeader,
    consentBodyKey: EConfigurableText.AmWizardRetailAccountCreatePromotionTextOptInBody,
    onContinue: create,
    onSkip,
  });

  return (
    <AttendantWizardCreateCustomerRouter
      editCustomerInfo={{ ...header, buttonKey: EConfigurableText.AmWizardRetailAccountCreateSendTextButton, onSkip }}
      sendText={RECEIVE_EMAIL_TEXTS}
      editEmail={{ ...TYPED_EMAIL_TEXTS, onComplete: create, onSkip }}
      viewCustomerInfo={{ onContinue: goToCheckout }}
      quickSignUp={quickSignUp}
    />
  );
}
