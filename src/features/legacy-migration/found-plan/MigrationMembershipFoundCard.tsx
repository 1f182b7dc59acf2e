import { type ComponentProps, useState } from 'react';
import { TEST_IDS } from '@/core';
import {
  useGetDeviceType,
  ZudCard,
  ZudCardColoredHeader,
  ZudCheckbox,
  ZudContainer,
  ZudDivider,
  ZudIcon,
  ZudLabelValueList,
  ZudPillWithText,
  ZudText,
  ZudTextInput,
} from '@/ui';

export interface MigrationMembershipFoundCardProps {
  details: ComponentProps<typeof ZudLabelValueList>['details'];
  onLicensePlatePress: () => void;
  /** What the plate still lacks. */
  licensePlateHelperText?: string;
  allowMigrationWithoutLicensePlate: boolean;
  onRfidOnlyMigrationChange?: (isWithoutPlate: boolean) => void;
  /** The tag, where it is known. */
  rfidNumber?: string | null;
  onRfidNumberChange?: (rfidNumber: string) => void;
}

/** The plan that was found, and what has to be told about its car before it can come along. */
export function MigrationMembershipFoundCard({
  details,
  onLicensePlatePress,
  licensePlateHelperText,
  allowMigrationWithoutLicensePlate,
  onRfidOnlyMigrationChange,
  rfidNumber,
  onRfidNumberChange,
}: MigrationMembershipFoundCardProps) {
  const { isTablet } = useGetDeviceType();
  const [isWithoutPlate, setIsWithoutPlate] = useState(false);
  const [typedRfidNumber, setTypedRfidNumber] = useState(rfidNumber ?? '');

  return (
    <ZudCard testID={TEST_IDS.MigrationMembershipFoundCard_ZudCard}>
      <ZudCardColoredHeader
        backgroundColor="primary"
        left={
          <ZudText.BodyLg color="white" numberOfLines={1}>
            Plan information
          </ZudText.BodyLg>
        }
      />
      <ZudLabelValueList details={details} columnsConfig={{ numColumns: isTablet ? 2 : 1 }} padding={4} gap={4} />

      {licensePlateHelperText && !isWithoutPlate && (
        <>
          <ZudDivider />
          <MissingPlate helperText={licensePlateHelperText} onPress={onLicensePlatePress} />
        </>
      )}

      {licensePlateHelperText && allowMigrationWithoutLicensePlate && onRfidOnlyMigrationChange && (
        <>
          <ZudDivider />
          <ZudCheckbox
            label="Does not have license plate"
            isSelected={isWithoutPlate}
            onChange={isSelected => {
              setIsWithoutPlate(isSelected);
              onRfidOnlyMigrationChange(isSelected);
            }}
          />
        </>
      )}

      {isWithoutPlate && onRfidNumberChange && !rfidNumber && (
        <>
          <ZudDivider />
          <ZudContainer padding={4}>
            <ZudTextInput
              label="RFID Number"
              value={typedRfidNumber}
              onChangeText={text => {
                setTypedRfidNumber(text);
                onRfidNumberChange(text);
              }}
            />
          </ZudContainer>
        </>
      )}
    </ZudCard>
  );
}

function MissingPlate({ helperText, onPress }: { helperText: string; onPress: () => void }) {
  return (
    <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" padding={4} gap={2}>
      <ZudContainer flexDirection="row" alignItems="center" flexShrink={1} gap={2}>
        <ZudIcon
          testID={TEST_IDS.MigrationMembershipFoundCard_Icon_Information}
          icon="information"
          size="xs"
          color="error"
        />
        <ZudText.BodySm color="error" numberOfLines={1} style={{ flexShrink: 1 }}>
          {helperText}
        </ZudText.BodySm>
      </ZudContainer>
      <ZudPillWithText
        iconLeft="pencil"
        text=""
        accessibilityLabel="Edit license plate"
        colorType="error"
        shade="medium"
        size="md"
        rounded
        onClick={onPress}
      />
    </ZudContainer>
  );
}
