import type { EConfigurableText } from '@/common';
import { ZudContainer } from '@/ui';
import { type LookupInputProps, LookupTextInput } from './LookupTextInput';
import { MemberInputLookupLayout } from './MemberInputLookupLayout';
import { MigrationMembershipLookupFormFindAccountNumber } from './MigrationMembershipLookupFormFindAccountNumber';
import { useRfidLabel } from './useRfidLabel';

interface RFIDLookupProps extends LookupInputProps {
  /** The text by which the tenant names its tags. */
  rfidDynamicTextKey: EConfigurableText;
  hideHelperText?: boolean;
}

export function RFIDLookup({ onScanPress, rfidDynamicTextKey, hideHelperText = false, ...input }: RFIDLookupProps) {
  return (
    <MemberInputLookupLayout onScanPress={onScanPress}>
      <LookupTextInput
        {...input}
        label={useRfidLabel(rfidDynamicTextKey)}
        icon="card-bulleted-outline"
        rules={{ required: true }}
        isUpperCase
      />
      {!hideHelperText && (
        <ZudContainer alignItems="center">
          <MigrationMembershipLookupFormFindAccountNumber />
        </ZudContainer>
      )}
    </MemberInputLookupLayout>
  );
}
