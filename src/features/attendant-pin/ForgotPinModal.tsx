import { ELottieAnimations } from '@/common';
import { LottiePlayer, useAnimationContext } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { EkFormValidation, RadioButtons, ZudContainer, ZudFormTextInput, ZudModal, ZudText } from '@/ui';
import { EForgotPinView, useForgotPin } from './useForgotPin';
import { useForgotPinDynamicText } from './useForgotPinDynamicText';

export function ForgotPinModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { view, submitting, submittedEmail, handleSubmit, resetModal } = useForgotPin();
  const text = useForgotPinDynamicText();
  const close = () => {
    resetModal();
    onClose();
  };

  if (view === EForgotPinView.Success) {
    return (
      <ZudModal
        visible={visible}
        width="medium"
        onDismiss={close}
        padding={4}
        accessibilityLabel={text.attendantPinForgotConfirmationTitle}
        actionsConfig={{ actions: [{ label: 'OK', mode: 'principal-action', onPress: close }] }}
      >
        <ForgotPinSuccess
          email={submittedEmail}
          title={text.attendantPinForgotConfirmationTitle}
          message={text.attendantPinForgotConfirmationMessage}
        />
      </ZudModal>
    );
  }
  return (
    <ZudModal
      visible={visible}
      width="medium"
      header={{ titleText: text.attendantPinForgotModalTitle, onClose: close }}
      onDismiss={close}
      padding={4}
      actionsConfig={{
        actions: [
          { label: 'Cancel', mode: 'secondary-action-outlined', disabled: submitting, onPress: close },
          {
            label: 'Send',
            mode: 'principal-action',
            loading: submitting,
            disabled: submitting,
            submitButtonConfig: { submitFormAction: handleSubmit },
          },
        ],
      }}
    >
      <ForgotPinForm
        submitting={submitting}
        resetPinLabel={text.attendantPinForgotResetPin}
        sendCurrentPinLabel={text.attendantPinForgotSendCurrentPin}
      />
    </ZudModal>
  );
}

interface ForgotPinFormProps {
  submitting: boolean;
  resetPinLabel: string;
  sendCurrentPinLabel: string;
}

export function ForgotPinForm({ submitting, resetPinLabel, sendCurrentPinLabel }: ForgotPinFormProps) {
  return (
    <ZudContainer gap={4}>
      <RadioButtons
        name="option"
        defaultValue="reset"
        items={[
          { label: resetPinLabel, value: 'reset' },
          { label: sendCurrentPinLabel, value: 'send' },
        ]}
        rules={{ required: 'Please select an option' }}
      />
      <ZudFormTextInput
        {...AUTOFILL.email}
        name="email"
        label="Email Address"
        placeholder="Enter your email address"
        disabled={submitting}
        rules={{ required: 'Email address is required', pattern: EkFormValidation.EMAIL_PATTERN }}
      />
    </ZudContainer>
  );
}

/** `message` may name the address by "[ProvidedEmail]". */
export function ForgotPinSuccess({ email, title, message }: { email: string; title: string; message: string }) {
  const animation = useAnimationContext().animationsKeyed[ELottieAnimations.Success]?.sourceJson;
  const [before, after] = message.split('[ProvidedEmail]');

  return (
    <ZudContainer alignItems="center" gap={4}>
      {animation && <LottiePlayer source={animation} loop={false} style={{ width: 220, height: 220 }} />}
      <ZudText.BodyLg fontWeight="bold" color="text" align="center" role="heading">
        {title}
      </ZudText.BodyLg>
      <ZudText.BodyMd color="text" align="center">
        {before}
        {after !== undefined && (
          <>
            <ZudText.BodyMd color="text" fontWeight="bold">
              {email || 'your email'}
            </ZudText.BodyMd>
            {after}
          </>
        )}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
