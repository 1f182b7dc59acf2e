import { use } from 'react';
import { useFormContext } from 'react-hook-form';
import { Pressable } from 'react-native';
import { EConfigurableText } from '@/common';
import { formatToPhone, TEST_IDS, useConfigurableText, useModal, useZudTheme } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { SUCCESS } from '@/customer/rewards-club/useRewardsCard';
import { NotYou } from '@/features/sign-in/NotYou';
import {
  BottomSheetContext,
  EkText,
  FormLayout,
  type FormOperations,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormPasswordInput,
  ZudFormTextInput,
} from '@/ui';
import { INVALID_LENGTH, isCustomerNumber, isPhoneNumber } from './customerNumbers';
import type { RewardsConnectTab } from './RewardsConnectScreen';
import { RewardsHeading } from './RewardsHeading';
import { RewardsResetPinDrawer } from './RewardsResetPinDrawer';
import { useCheckAgain } from './useCheckAgain';

interface RewardsSignInTabProps {
  setActiveTab: (tab: RewardsConnectTab) => void;
  /** The cards that the club has found for this customer. */
  cardNumbers: string[];
}

interface SignInValues {
  customerNumber: string;
  pin: string;
}

/** Connects a card that the customer has already. */
export const RewardsSignInTab = withForm({}, SignInForm);

function SignInForm({ setActiveTab, cardNumbers }: RewardsSignInTabProps) {
  const { cachedCardNumber } = useKrsContext();
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useSignIn() });
  const checkAgain = useCheckAgain();
  const text = useConfigurableText();

  return (
    <FormLayout testID={TEST_IDS.RewardsSignInTab_FormLayout} style={{ gap: 16 }}>
      <RewardsHeading
        title={EConfigurableText.KrsSignInHeader}
        titleTestID={TEST_IDS.RewardsSignInTab_EkTextBold_KrsSignInHeaderDyn}
        subtitle={EConfigurableText.KrsSignInSubHeader}
        subtitleTestID={TEST_IDS.RewardsSignInTab_EkText_KrsSignInSubHead}
      />
      <FoundCards cardNumbers={cardNumbers} />
      <ZudFormTextInput
        testID={TEST_IDS.RewardsSignInTab_FormRowInput_CustNum}
        name={'customerNumber' satisfies keyof SignInValues}
        label={text(EConfigurableText.KrsSignInCardInput, 'Card or phone number')}
        defaultValue={cachedCardNumber ?? ''}
        iconLeft={{ name: 'credit-card-outline', color: 'primary' }}
        keyboardType="numeric"
        rules={{ required: true, validate: (number: string) => isCustomerNumber(number) || INVALID_LENGTH }}
        onChangeText={() => checkAgain('pin')}
      />
      <ZudFormPasswordInput
        testID={TEST_IDS.RewardsSignInTab_FormRowPasswordInput}
        name={'pin' satisfies keyof SignInValues}
        label="Pin"
        iconLeft={{ name: 'dialpad', color: 'primary' }}
        keyboardType="numeric"
        rules={{ required: true }}
        onChangeText={() => checkAgain('customerNumber')}
        handleInputSubmit={handleInputSubmit}
      />
      <ResetPinLink />
      <ZudButtonWide
        testID={TEST_IDS.RewardsSignInTab_FormSubmitButton_SignIn}
        label="Connect"
        colorType="accent"
        size="sm"
        {...button}
      />
      <NotYou
        testID={TEST_IDS.RewardsSignInTab_NotYou_Register}
        labelText="Card not registered?"
        linkText="Link Rewards Card"
        onPress={() => setActiveTab('register')}
      />
    </FormLayout>
  );
}

function FoundCards({ cardNumbers }: { cardNumbers: string[] }) {
  const { setValue } = useFormContext<SignInValues>();
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  if (!cardNumbers.length) return null;

  return (
    <>
      <EkText testID={TEST_IDS.RewardsSignInTab_EkText_CardsFoundDyn} style={{ fontStyle: 'italic' }}>
        {text(EConfigurableText.KrsCardsFound, 'We have found these cards:', 'mayBeEmpty')}
      </EkText>
      {cardNumbers.map(cardNumber => (
        <Pressable
          key={cardNumber}
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => setValue('customerNumber', cardNumber, { shouldDirty: true, shouldValidate: true })}
        >
          <EkText.Bold
            testID={TEST_IDS.RewardsSignInTab_EkTextBold_CardNumber}
            style={{ textAlign: 'center', color: colors.primary }}
          >
            {cardNumber}
          </EkText.Bold>
        </Pressable>
      ))}
    </>
  );
}

function ResetPinLink() {
  const { getValues } = useFormContext<SignInValues>();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const { colors } = useZudTheme();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={12}
      onPress={() =>
        setContentAndOpenModal(<RewardsResetPinDrawer defaultCustomerNumber={getValues('customerNumber')} />)
      }
    >
      <EkText.Bold testID={TEST_IDS.RewardsSignInTab_EkTextBold_OpenResetPin} style={{ color: colors.primary }}>
        Reset Pin?
      </EkText.Bold>
    </Pressable>
  );
}

function useSignIn() {
  const { signIn } = useKrsContext();
  const { showError } = useModal();
  const text = useConfigurableText();

  return async ({ customerNumber, pin }: SignInValues, { setError }: FormOperations<SignInValues>) => {
    const answer = await signIn({ customerNumber, pin }).catch(() => undefined);
    if (!answer) {
      showError('Please try again later.', 'There was an issue connecting with your rewards card.');
    } else if (answer.status !== SUCCESS && answer.message?.includes('PIN')) {
      setError('pin', { message: 'Incorrect pin' }, FOCUS);
      if (!isPhoneNumber(customerNumber)) return;
      // Several customers may share a phone.
      const message = text(EConfigurableText.KrsSignInPhoneError);
      setError('customerNumber', { message: message.replace('[PhoneNumber]', formatToPhone(customerNumber)) }, FOCUS);
    } else if (answer.status !== SUCCESS) {
      setError('customerNumber', { message: `Card number ${customerNumber} not found` }, FOCUS);
    }
  };
}

const FOCUS = { shouldFocus: true };
