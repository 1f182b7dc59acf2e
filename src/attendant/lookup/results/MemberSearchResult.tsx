import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { formatToPhone, TEST_IDS } from '@/core';
import { ZudCard, ZudContainer, ZudIcon, ZudPillWithText, ZudText, ZudTouchableOverlay } from '@/ui';

interface MemberSearchResultProps {
  member: UserLookupResult;
  /** Without it the card only shows who it is. */
  handlePress?: (member: UserLookupResult) => unknown;
  isSelected?: boolean;
  hideOnClickArrow?: boolean;
  showVinNumber?: boolean;
  showRfidNumber?: boolean;
  rfidLabel?: string;
}

/** A customer among those who were found. */
export function MemberSearchResult({
  member,
  handlePress,
  isSelected = false,
  hideOnClickArrow = false,
  showVinNumber = false,
  showRfidNumber = false,
  rfidLabel = 'RFID Tag',
}: MemberSearchResultProps) {
  const isBlocked = !!member.phone_number_blocked;
  const { license_plate_state, license_plate_number, vehicle_vin, vehicle_rfid } = member;
  const vehicleLines = [
    license_plate_number && `${license_plate_state ?? ''} ${license_plate_number}`.trim(),
    showVinNumber && vehicle_vin && `Vin: ${vehicle_vin}`,
    showRfidNumber && vehicle_rfid && `${rfidLabel}: ${vehicle_rfid}`,
  ].filter(Boolean);

  const card = (
    <ZudContainer flexDirection="row" alignItems="center" gap={2} padding={4}>
      <ZudContainer flex={1} gap={1}>
        <ZudText.BodyMd fontWeight="bold" color="text">
          {member.name || 'No Name'}
        </ZudText.BodyMd>
        <ZudText.BodySm color="text">{member.email__c}</ZudText.BodySm>
        <ZudContainer flexDirection="row" alignItems="center" gap={2}>
          <ZudText.BodySm color="text">{formatToPhone(member.phone_number__c) || 'No Phone Number'}</ZudText.BodySm>
          {isBlocked && <ZudPillWithText text="Blocked" colorType="error" shade="medium" size="sm" rounded />}
        </ZudContainer>
        {vehicleLines.map(line => (
          <ZudText.BodySm key={line || ''} color="text">
            {line}
          </ZudText.BodySm>
        ))}
      </ZudContainer>
      {!isBlocked && !hideOnClickArrow && <ZudIcon icon="chevron-right" size="sm" />}
    </ZudContainer>
  );

  return (
    <ZudCard
      testID={TEST_IDS.MemberLookupSearchResultCard}
      glowConfig={isSelected ? { color: 'accent' } : undefined}
      overflow="hidden"
    >
      {handlePress ? (
        <ZudTouchableOverlay
          testID={TEST_IDS.MemberLookupSearchResult}
          disabled={isBlocked}
          selected={isSelected}
          onPress={() => handlePress(member)}
        >
          {card}
        </ZudTouchableOverlay>
      ) : (
        card
      )}
    </ZudCard>
  );
}
