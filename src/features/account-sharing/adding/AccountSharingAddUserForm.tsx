import { useFormContext, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkFormTextInput, EkFormValidation, EkText, useAutoFocusInput, ZudWideFormSubmitButton } from '@/ui';
import type { UserToAdd } from './UserToAdd';
import { EUserEmailValidation, useAccountEmailValidation } from './useAccountEmailValidation';

export interface AccountSharingAddUserFormProps {
  user: UserToAdd;
  onSubmit: (user: UserToAdd) => void;
  /** The other new users, whose addresses are taken. */
  otherAddedUsers: UserToAdd[];
  onClose: () => void;
  verifyAddUser: (email: string) => boolean;
}

export function AccountSharingAddUserForm({
  user,
  onSubmit,
  otherAddedUsers,
  onClose,
  verifyAddUser,
}: AccountSharingAddUserFormProps) {
  const { colors } = useZudTheme();
  const {
    inputs: [nameInput, emailInput],
    focusOn,
  } = useAutoFocusInput(2);
  const { control } = useFormContext<UserToAdd>();
  const { dirtyFields, errors } = useFormState({ control });
  const { accountEmailValidation, onEmailChange } = useAccountEmailValidation({
    email: user.email,
    isDirty: !!dirtyFields.email,
    isValid: !errors.email,
    verifyAddUser,
  });

  const isFree = (email: string) =>
    !otherAddedUsers.some(other => other.email.toLowerCase() === email.toLowerCase()) ||
    'User with this email has already been added';

  return (
    <View style={{ gap: 8 }}>
      <EkFormTextInput
        ref={nameInput}
        name="name"
        label="Name"
        placeholder="Name"
        icon="account"
        autoCapitalize="words"
        defaultValue={user.name}
        rules={{ required: 'Required' }}
        handleInputSubmit={() => focusOn(1)}
      />
      <EkFormTextInput
        ref={emailInput}
        name="email"
        label="Email Address"
        placeholder="Email Address"
        icon="email"
        keyboardType="email-address"
        autoCapitalize="none"
        blurOnSubmit
        defaultValue={user.email}
        // Keyboards that complete an address put a blank after it.
        formatValue={email => email.trim()}
        onChangeText={onEmailChange}
        rules={{ required: 'Required', pattern: EkFormValidation.EMAIL_PATTERN, validate: isFree }}
      />
      {accountEmailValidation === EUserEmailValidation.exists ? (
        <>
          <EkText size={16} role="alert" style={{ color: colors.errorText, textAlign: 'center' }}>
            Looks like an account with this email already exists. Contact us to add them to your linked accounts.
          </EkText>
          <NeedAssistanceComponent closeOpenModal={onClose}>Contact us</NeedAssistanceComponent>
        </>
      ) : (
        <ZudWideFormSubmitButton<UserToAdd>
          label="Continue"
          loading={accountEmailValidation === EUserEmailValidation.validating}
          disabled={!SUBMITTABLE.includes(accountEmailValidation)}
          submitFormAction={onSubmit}
        />
      )}
    </View>
  );
}

const SUBMITTABLE = [EUserEmailValidation.isNew, EUserEmailValidation.initial];
