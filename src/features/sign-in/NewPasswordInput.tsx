import { View } from 'react-native';
import { SignInService } from '@/core';
import { EkFormValidation, VerificationList, ZudFormPasswordInput, type ZudFormPasswordInputProps } from '@/ui';
import { AUTOFILL } from './autofill';

const { PASSWORD_PATTERN, PASSWORD_NO_WHITESPACE_PATTERN } = EkFormValidation;

type NewPasswordInputProps = Omit<ZudFormPasswordInputProps, 'rules' | 'children'> & {
  allowOuterBlanks?: boolean;
  rulesTestID?: string;
};

/** Takes a password to be, and shows which of the rules it meets so far. */
export function NewPasswordInput({ allowOuterBlanks = false, rulesTestID, ...props }: NewPasswordInputProps) {
  return (
    <ZudFormPasswordInput
      {...AUTOFILL.newPassword}
      {...props}
      rules={{
        required: true,
        pattern: PASSWORD_PATTERN,
        validate: allowOuterBlanks ? undefined : hasNoOuterBlanks,
      }}
    >
      {password => (
        <View testID={rulesTestID}>
          <VerificationList value={password} validators={SignInService.passwordValidators} />
        </View>
      )}
    </ZudFormPasswordInput>
  );
}

function hasNoOuterBlanks(password: string) {
  return PASSWORD_NO_WHITESPACE_PATTERN.value.test(password) || PASSWORD_NO_WHITESPACE_PATTERN.message;
}
