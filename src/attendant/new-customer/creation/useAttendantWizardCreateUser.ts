import { Keyboard } from 'react-native';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EQuickSignUpType } from '@/attendant/new-customer/quick-sign-up/EQuickSignUpType';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useSendAppLink } from '@/attendant/shell/sharing/useSendAppLink';
import { ErrorUtility, useModal, useUserImpersonation } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useCustomerCreation } from './CustomerCreationContext';
import type { NewCustomer } from './NewCustomer';
import { useActionOnImpersonationCompleteAttendantApp } from './useActionOnImpersonationCompleteAttendantApp';
import { useCreateContactAttendantApp } from './useCreateContactAttendantApp';
import { useCreateUserAttendantApp } from './useCreateUserAttendantApp';

/**
 * Takes down who stands at the lane: with an account, or only with their phone number where they buy a single wash and
 * tell no e-mail address. Then it goes on for them. Failures are shown.
 */
export function useAttendantWizardCreateUser(onCreated: () => unknown, signUpType: EQuickSignUpType) {
  const { canImpersonateUser } = useUserImpersonation();
  const { wizardLocation } = useGetWashContext();
  const { showError } = useModal();
  const { sendAppLink } = useSendAppLink();
  const openInWizard = useOpenInWizard();
  const create = useCustomerCreation();
  const createUser = useCreateUserAttendantApp();
  const createContact = useCreateContactAttendantApp();
  const { setRequestedImpersonateHeaders } = useActionOnImpersonationCompleteAttendantApp(onCreated);
  const remember = useStillServed('signup');

  const texts = ({ phoneNumber }: NewCustomer) => {
    if (!phoneNumber) return;
    sendAppLink(phoneNumber.replace(/\D/g, '')).catch(() => {
      // Reported by the request. Customers find the app without the text message.
    });
  };

  /** Gives what follows. */
  const settle = async (customer: NewCustomer, isUser: boolean) => {
    if (!isUser) {
      const isStillServed = await createContact(customer);
      return () => isStillServed && onCreated();
    }
    const user = await createUser(customer);
    return () => setRequestedImpersonateHeaders(user);
  };

  return async (customer: NewCustomer) => {
    if (!canImpersonateUser) return showError('You do not have permission to perform this action.');
    if (!wizardLocation) return showError('Please turn on location services and try again.');

    Keyboard.dismiss();
    const isStillServed = remember();
    const isUser = signUpType === EQuickSignUpType.Member || !!customer.email?.trim();
    await create(isUser ? 'Creating user...' : 'Creating contact...', async () => {
      const goOn = await settle(customer, isUser).catch((error: unknown) => {
        ErrorUtility.captureError(error);
        if (!isStillServed()) return undefined;
        showError('There was an error processing your request. Please contact support if this continues.');
        openInWizard(EAttendantWizardScreens.Home, { washCompleteData: undefined, showSessionStatusPicker: false });
        return undefined;
      });
      if (!goOn) return;
      texts(customer);
      await goOn();
    });
  };
}
