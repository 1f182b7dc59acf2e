import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import type { ZudColorKey } from '@/core';
import { ZudCard, ZudContainer, ZudDivider, ZudTabletSpacingContainer, ZudText } from '@/ui';

/** How much is left on a wash book, and where the rest has gone. */
export function WashBookBalanceDetailsScreen() {
  const {
    params: { washBookCode, balanceData },
  } = useRoute<RouteProp<AttendantWizardParamList, EAttendantWizardScreens.WashBooksBalanceDetails>>();

  return (
    <ZudTabletSpacingContainer padding={4}>
      <ZudCard padding={4} gap={4}>
        <ZudContainer flexDirection="row" flexWrap="wrap" gap={4}>
          <InfoItem label="card number" value={washBookCode} />
          <InfoItem label="wash type" value={balanceData.washTypeName} />
          <InfoItem label="original quantity" value={balanceData.originalBalance} />
        </ZudContainer>
        <ZudDivider />
        <ZudContainer flexDirection="row" flexWrap="wrap" gap={4}>
          <BalanceStat label="washes redeemed" value={balanceData.redeemedCount} color="primary" />
          <BalanceStat label="voided" value={balanceData.voidedCount} color="error" />
          <BalanceStat label="reserved" value={balanceData.reservedCount} color="warningDark" />
          <BalanceStat label="washes remaining" value={balanceData.availableCount} color="successDark" />
        </ZudContainer>
      </ZudCard>
    </ZudTabletSpacingContainer>
  );
}

interface Item {
  label: string;
  value: string | number;
}

function InfoItem({ label, value }: Item) {
  return (
    <ZudContainer flexGrow={1} flexBasis={140}>
      <Label>{label}</Label>
      <ZudText.BodyMd fontWeight="bold" color="black">
        {value}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}

function BalanceStat({ label, value, color }: Item & { color: ZudColorKey }) {
  return (
    <ZudContainer flexGrow={1} flexBasis={140}>
      <Label>{label}</Label>
      <ZudText.BodyXl fontWeight="bold" color={color}>
        {value}
      </ZudText.BodyXl>
    </ZudContainer>
  );
}

function Label({ children }: { children: string }) {
  return (
    <ZudText.BodySm color="info" textTransform="uppercase">
      {children}
    </ZudText.BodySm>
  );
}
