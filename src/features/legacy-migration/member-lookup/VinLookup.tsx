import { type LookupInputProps, LookupTextInput } from './LookupTextInput';
import { MemberInputLookupLayout } from './MemberInputLookupLayout';

export function VinLookup({ onScanPress, ...input }: Omit<LookupInputProps, 'defaultValue'>) {
  return (
    <MemberInputLookupLayout onScanPress={onScanPress}>
      <LookupTextInput {...input} label="VIN Number" icon="pound" rules={{ required: true }} isUpperCase />
    </MemberInputLookupLayout>
  );
}
