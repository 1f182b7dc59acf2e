import { type LookupInputProps, LookupTextInput } from './LookupTextInput';

export function UserInfoLookup(input: Omit<LookupInputProps, 'onScanPress'>) {
  return <LookupTextInput {...input} label="Email, Phone No. or Name" icon="magnify" />;
}
