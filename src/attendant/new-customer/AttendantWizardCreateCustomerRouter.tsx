import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useGuestTunnelSessionContactPhoneState } from '@/attendant/sessions/useGuestTunnelSessionContactPhoneState';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { useIsFocusedEffect } from '@/ui';
import type { CreateCustomerConfig } from './CreateCustomerConfig';
import { EQuickSignUpType } from './quick-sign-up/EQuickSignUpType';
import { QuickSignUpCreateCustomer } from './quick-sign-up/QuickSignUpCreateCustomer';
import { MultiStepCreateCustomer } from './steps/MultiStepCreateCustomer';
import { ViewCustomerInfo } from './steps/ViewCustomerInfo';

/** Takes down who is new at the lane, as the site does it. Whoever is known by now is only shown. */
export function AttendantWizardCreateCustomerRouter({ quickSignUp, ...steps }: CreateCustomerConfig) {
  const { customerInfo, checkoutStatus, setCheckoutStatus } = useAttendantWizardContext();
  const { tunnelSessionContactReadyForCheckout } = useGuestTunnelSessionContactPhoneState();
  const navigation = useAttendantWizardNavigation();
  const isContact = checkoutStatus === ECheckoutStatus.Contact;
  const isUser = checkoutStatus === ECheckoutStatus.User;

  // There's nothing more to take down.
  useIsFocusedEffect(() => {
    if (isContact) navigation.goBack();
  }, [isContact]);

  if (!quickSignUp) return <MultiStepCreateCustomer {...steps} />;

  const isKnownContact = quickSignUp.signUpType !== EQuickSignUpType.Member && tunnelSessionContactReadyForCheckout;
  if (isUser || isKnownContact) {
    const goOn = () => {
      setCheckoutStatus(isUser ? ECheckoutStatus.User : ECheckoutStatus.Contact);
      steps.viewCustomerInfo.onContinue();
    };
    return <ViewCustomerInfo config={{ ...steps.viewCustomerInfo, onContinue: goOn }} customerInfo={customerInfo} />;
  }
  return isContact ? null : <QuickSignUpCreateCustomer config={quickSignUp} />;
}
