import { useFormContext } from 'react-hook-form';
import { ZudFormTextInput } from '@/ui';
import { AUTOFILL } from './autofill';
import { splitName } from './splitName';

interface NameFieldsProps {
  name?: string | null;
  disabled?: boolean;
  testIDs?: { firstName: string; lastName: string };
}

/** The fields `first_name` and `last_name` of the form around them. `phone_number__c` comes next. */
export function NameFields({ name, disabled, testIDs }: NameFieldsProps) {
  const { setFocus } = useFormContext();
  const { firstName, lastName } = splitName(name ?? '');

  return (
    <>
      <ZudFormTextInput
        {...AUTOFILL.firstName}
        {...SETUP}
        testID={testIDs?.firstName}
        name="first_name"
        label="First Name"
        placeholder="First Name"
        defaultValue={firstName}
        disabled={disabled}
        handleInputSubmit={() => setFocus('last_name')}
      />
      <ZudFormTextInput
        {...AUTOFILL.lastName}
        {...SETUP}
        testID={testIDs?.lastName}
        name="last_name"
        label="Last Name"
        placeholder="Last Name"
        defaultValue={lastName}
        disabled={disabled}
        handleInputSubmit={() => setFocus('phone_number__c')}
      />
    </>
  );
}

const SETUP = {
  iconLeft: { name: 'account', color: 'primary' },
  watchDefaultValue: false,
  rules: { required: 'Required' },
} as const;
