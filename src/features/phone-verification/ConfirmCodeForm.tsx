import { View } from 'react-native';
import { formatToPhone, TEST_IDS, useLatestRequest, useModal } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NotYou } from '@/features/sign-in/NotYou';
import { EkText, FormComponent, FormLayout, type FormOperations, useSubmit, ZudFormTextInput } from '@/ui';
import { FormButtons } from './FormButtons';
import type { CodeConfirmation } from './SmsVerificationContext';

interface ConfirmCodeFormProps<Confirmation extends CodeConfirmation> {
  /** Where the code was sent to. */
  phoneNumber: string;
  confirmCode: (code: string) => Promise<Confirmation>;
  handleValidCode: (confirmation: Confirmation) => void;
  retryAction: () => void;
  cancelAction?: () => void;
}

export function ConfirmCodeForm<Confirmation extends CodeConfirmation>(props: ConfirmCodeFormProps<Confirmation>) {
  return (
    <FormComponent>
      <CodeForm {...props} />
    </FormComponent>
  );
}

function CodeForm<Confirmation extends CodeConfirmation>({
  phoneNumber,
  retryAction,
  cancelAction,
  ...confirmation
}: ConfirmCodeFormProps<Confirmation>) {
  const { isBusy, button, handleInputSubmit } = useSubmit({ submitFormAction: useConfirmCode(confirmation) });

  return (
    <FormLayout style={{ flex: undefined, gap: 12 }}>
      <EkText testID={TEST_IDS.ConfirmCodeForm_EkText} style={{ textAlign: 'center' }}>
        A text message containing a verification code was just sent to {formatToPhone(phoneNumber)}.
      </EkText>
      <ZudFormTextInput
        {...AUTOFILL.code}
        testID={TEST_IDS.ConfirmCodeForm_FormRowInput}
        name="code"
        label="Verification code"
        placeholder="Enter your confirmation code"
        iconLeft={{ name: 'cellphone-lock', color: 'primary' }}
        rules={{ required: true }}
        handleInputSubmit={handleInputSubmit}
      />
      <FormButtons
        submit={{ ...button, label: 'Confirm Code', testID: TEST_IDS.ConfirmCodeForm_FormSubmitButton }}
        cancel={{ onPress: cancelAction, disabled: isBusy, testID: TEST_IDS.ConfirmCodeForm_MatButton }}
      />
      <View testID={TEST_IDS.ConfirmCodeForm_NotYou}>
        <NotYou labelText="Didn't receive an SMS?" linkText="Try Again" onPress={retryAction} />
      </View>
    </FormLayout>
  );
}

interface CodeValues {
  code: string;
}

function useConfirmCode<Confirmation extends CodeConfirmation>({
  confirmCode,
  handleValidCode,
}: Pick<ConfirmCodeFormProps<Confirmation>, 'confirmCode' | 'handleValidCode'>) {
  const { showError } = useModal();
  // Whoever has left the form isn't led on by an answer that comes later.
  const requests = useLatestRequest();

  return async ({ code }: CodeValues, { reset, setError }: FormOperations<CodeValues>) => {
    const isLatest = requests.begin();
    const answer = await check(() => confirmCode(code));
    if (!isLatest()) return;

    if (answer === 'failed') {
      showError(CODE_NOT_CHECKED);
    } else if (answer === 'wrong') {
      reset({ code: '' });
      setError('code', { message: 'You have entered the wrong code. Please verify the code and try again.' });
    } else {
      handleValidCode(answer);
    }
  };
}

async function check<Confirmation extends CodeConfirmation>(confirmCode: () => Promise<Confirmation>) {
  try {
    const confirmation = await confirmCode();
    const { isValid, status } = confirmation.phoneVerificationResponse ?? {};
    return isValid && status === 'approved' ? confirmation : 'wrong';
  } catch (error) {
    return error instanceof Error && error.message === 'Invalid parameter: Code' ? 'wrong' : 'failed';
  }
}

const CODE_NOT_CHECKED =
  'We encountered an error trying to verify your phone number. Confirm your phone number is correct and try again. If this issue persists, contact support.';
