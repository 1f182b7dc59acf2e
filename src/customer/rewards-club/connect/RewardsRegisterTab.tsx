import { useWatch } from 'react-hook-form';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useModal } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { SUCCESS } from '@/customer/rewards-club/useRewardsCard';
import { NotYou } from '@/features/sign-in/NotYou';
import {
  FormLayout,
  type FormOperations,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormPasswordInput,
  ZudFormSelectInput,
  ZudFormTextInput,
} from '@/ui';
import { INVALID_LENGTH, isCardNumber, readsAsNumber } from './customerNumbers';
import type { RewardsConnectTab } from './RewardsConnectScreen';
import { RewardsHeading } from './RewardsHeading';
import { useCheckAgain } from './useCheckAgain';

interface RegisterValues {
  hasPhysicalCard: 'yes' | 'no' | null;
  cardNumber?: string;
  pin: string;
  confirmPin: string;
}

/** Registers a card that the customer holds in their hand, or makes them a virtual one. */
export const RewardsRegisterTab = withForm({ shouldUnregister: true }, RegisterForm);

function RegisterForm({ setActiveTab }: { setActiveTab: (tab: RewardsConnectTab) => void }) {
  const choice = useWatch<RegisterValues, 'hasPhysicalCard'>({ name: 'hasPhysicalCard' });

  return (
    <FormLayout testID={TEST_IDS.RewardsRegisterTab_FormLayout} style={{ gap: 16 }}>
      <RewardsHeading
        title={EConfigurableText.KrsRegisterHeader}
        titleTestID={TEST_IDS.RewardsRegisterTab_EkTextBold_KrsRegisterHeaderDyn}
        subtitle={EConfigurableText.KrsRegisterSubHeader}
        subtitleTestID={TEST_IDS.RewardsRegisterTab_EkText_KrsRegisterSubHeadDyn}
      />
      <ZudFormSelectInput
        testID={TEST_IDS.RewardsRegisterTab_FormRowSelect_PhysicalCardChk}
        name={'hasPhysicalCard' satisfies keyof RegisterValues}
        label="Do you have a physical card?"
        items={[
          { label: 'Yes', value: 'yes' },
          { label: 'No', value: 'no' },
        ]}
      />
      {choice === 'yes' && <CardNumberInput />}
      {choice && <PinInputs />}
      <NotYou
        testID={TEST_IDS.RewardsRegisterTab_NotYou_SignInHere}
        labelText="Already registered?"
        linkText="Sign in Here"
        onPress={() => setActiveTab('sign-in')}
      />
    </FormLayout>
  );
}

function CardNumberInput() {
  const { cachedCardNumber } = useKrsContext();
  const text = useConfigurableText();
  return (
    <ZudFormTextInput
      testID={TEST_IDS.RewardsRegisterTab_FormRowInput_CardNumber}
      name={'cardNumber' satisfies keyof RegisterValues}
      label={text(EConfigurableText.KrsRegisterCardInput, 'Card number')}
      defaultValue={cachedCardNumber ?? ''}
      iconLeft={{ name: 'credit-card-outline', color: 'primary' }}
      keyboardType="numeric"
      rules={{ required: true, validate: (number: string) => isCardNumber(number) || INVALID_LENGTH }}
    />
  );
}

function PinInputs() {
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useRegister() });
  const checkAgain = useCheckAgain();
  return (
    <>
      <ZudFormPasswordInput
        testID={TEST_IDS.RewardsRegisterTab_FormRowInput_Pin}
        name={'pin' satisfies keyof RegisterValues}
        label="Pin"
        iconLeft={DIALPAD}
        keyboardType="numeric"
        rules={{ required: true, validate: (pin: string) => readsAsNumber(pin) || 'Pin must be a number' }}
        onChangeText={() => checkAgain('confirmPin')}
      />
      <ZudFormPasswordInput
        testID={TEST_IDS.RewardsRegisterTab_FormRowInput_ConfirmPin}
        name={'confirmPin' satisfies keyof RegisterValues}
        label="Confirm pin"
        iconLeft={DIALPAD}
        keyboardType="numeric"
        rules={{
          required: true,
          validate: (pin: string, values) => Number(pin) === Number(values.pin) || 'Pins do not match',
        }}
        handleInputSubmit={handleInputSubmit}
      />
      <ZudButtonWide
        testID={TEST_IDS.RewardsRegisterTab_FormSubmitButton_Register}
        label="Register"
        colorType="accent"
        size="sm"
        {...button}
      />
    </>
  );
}

const DIALPAD = { name: 'dialpad', color: 'primary' } as const;

function useRegister() {
  const { registerPhysical, registerVirtual } = useKrsContext();
  const { showError } = useModal();
  const text = useConfigurableText();

  return async ({ cardNumber, pin }: RegisterValues, { setError }: FormOperations<RegisterValues>) => {
    const request = cardNumber ? registerPhysical({ cardNumber, pin }) : registerVirtual({ pin });
    const answer = await request.catch(() => undefined);
    if (!answer) {
      showError(text(EConfigurableText.KrsErrorBody) || undefined, text(EConfigurableText.KrsErrorHeader) || undefined);
    } else if (answer.status !== SUCCESS) {
      setError(cardNumber ? 'cardNumber' : 'pin', { message: answer.message ?? '' }, { shouldFocus: true });
    }
  };
}
