import { Pressable } from 'react-native';
import { toDate } from '@/common';
import { formatToPhone, TEST_IDS } from '@/core';
import { ZudCard, ZudContainer, ZudIcon, ZudText } from '@/ui';
import { getWashTypeName, type SoldWash } from './ScoreCard';

interface AmScorecardWashDetailCardProps {
  item: SoldWash;
  onPress: () => void;
}

export function AmScorecardWashDetailCard({ item, onPress }: AmScorecardWashDetailCardProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}>
      <ZudCard flexDirection="row" alignItems="center" padding={4} gap={2}>
        <ZudContainer testID={TEST_IDS.AmScorecardWashDetails_View_TxtContainer} flex={1} gap={1}>
          <ZudText.BodyLg
            testID={TEST_IDS.AmScorecardWashDetails_EkTextBold_WashTime}
            color="primary"
            fontWeight="bold"
          >
            {`${getWashTypeName(item)} @ ${formatTime(item.washTime)}`}
          </ZudText.BodyLg>
          <Fact name="Attendant" label="Attendant:" value={item.attendantName} />
          <Fact name="Customer" label="Customer:" value={getCustomer(item)} />
          <Fact name="Phone" label="Phone#:" value={formatToPhone(item.customerPhone)} />
          <Fact name="LicPlate" label="License Plate:" value={getPlate(item)} />
          <Fact label="RFID:" value={item.rfids?.join(', ') || 'N/A'} />
        </ZudContainer>
        <ZudContainer testID={TEST_IDS.AmScorecardWashDetails_View_ListIcon}>
          <ZudIcon icon="chevron-right" size="sm" />
        </ZudContainer>
      </ZudCard>
    </Pressable>
  );
}

interface FactProps {
  /** The line's part of the test ids. */
  name?: 'Attendant' | 'Customer' | 'Phone' | 'LicPlate';
  label: string;
  value?: string | null;
}

function Fact({ name, label, value }: FactProps) {
  return (
    <ZudText.BodySm testID={name && TEST_IDS[`AmScorecardWashDetails_EkText_${name}`]} color="text">
      <ZudText.BodySm
        testID={name && TEST_IDS[`AmScorecardWashDetails_EkTextBold_${name}`]}
        color="text"
        fontWeight="bold"
      >
        {label}
      </ZudText.BodySm>
      {` ${value ?? ''}`}
    </ZudText.BodySm>
  );
}

function getCustomer({ isLegacyMember, customerName, customerEmail }: SoldWash) {
  return isLegacyMember ? 'Legacy Member' : customerName || customerEmail;
}

function getPlate({ licensePlateState, licensePlateNumber }: SoldWash) {
  const state = licensePlateState === 'null' ? '' : licensePlateState;
  return [state, licensePlateNumber].filter(Boolean).join(' ').trim() || 'N/A';
}

/** "01:07 PM", as the device writes it. */
function formatTime(moment: string) {
  return toDate(moment).toLocaleTimeString(undefined, { hour: '2-digit', minute: '2-digit', hour12: true });
}
