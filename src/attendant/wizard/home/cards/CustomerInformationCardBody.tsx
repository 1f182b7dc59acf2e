import type { ReactNode } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useOpenPaymentSelectorAttendantApp } from '@/attendant/acting-for/details/useOpenPaymentSelectorAttendantApp';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { EPauseStatus } from '@/common';
import { useConfigurableText } from '@/core';
import { getBalanceTitle } from '@/features/loyalty/getBalanceTitle';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import { useGetPaymentMethodDetails } from '@/features/payment-methods/useGetPaymentMethodDetails';
import {
  useGetDeviceType,
  ZudContainer,
  ZudDivider,
  ZudIconButton,
  ZudLabelValueList,
  ZudSkeleton,
  ZudText,
} from '@/ui';
import { tellLastWash, tellMemberSince, tellMembership, tellWashes } from './customerFacts';

export interface CustomerInformationCardBodyProps {
  name: string;
  lastWashDate?: string | null;
  numberOfVisitsInLast30Days?: number | null;
  memberSince?: string | null;
  /** As the payment provider has it: "active". */
  membershipStatus?: string | null;
  currentPointsBalance?: number | null;
  /** Missing until it's known. */
  hasAppActivity?: boolean | null;
  defaultPaymentMethod?: PaymentMethod;
  isMember: boolean;
  loading: boolean;
  handleOpenWashHistoryModal: () => void;
  onEditPress?: () => void;
}

export function CustomerInformationCardBody({
  name,
  lastWashDate,
  numberOfVisitsInLast30Days,
  memberSince,
  membershipStatus,
  currentPointsBalance,
  defaultPaymentMethod,
  isMember,
  loading,
  handleOpenWashHistoryModal,
  onEditPress,
}: CustomerInformationCardBodyProps) {
  const { isTablet } = useGetDeviceType();
  const { subscriptionPauseStatus } = useAccountDataNullableAttendantApp();
  const status =
    STATUS_OF_PAUSE[subscriptionPauseStatus?.pauseStatus ?? EPauseStatus.None] ?? tellMembership(membershipStatus);

  return (
    <ZudContainer padding={4} gap={4}>
      <ZudContainer flexDirection="row" gap={2}>
        <ZudContainer flex={1}>
          <ZudLabelValueList
            gap={4}
            columnsConfig={{ numColumns: isTablet ? 2 : 1, forceRespectColumns: true }}
            details={[
              { label: 'Name', value: name },
              ...(memberSince ? [{ label: 'Member Since', value: tellMemberSince(memberSince) }] : []),
              ...(status ? [{ label: 'Membership Status', value: status }] : []),
              { label: 'Last Wash', value: tellLastWash(lastWashDate) },
            ]}
          />
        </ZudContainer>
        {onEditPress && (
          <ZudIconButton
            icon="account-edit"
            buttonType="outlined"
            colorType="primary"
            size="sm"
            accessibilityLabel="Edit customer"
            onPress={onEditPress}
          />
        )}
      </ZudContainer>
      <ZudDivider />
      <Row
        label="# of washes last 30 days"
        value={tellWashes(numberOfVisitsInLast30Days)}
        action={{ icon: 'history', label: 'Wash history', onPress: handleOpenWashHistoryModal }}
      />
      <ZudDivider />
      <PointsRow balance={currentPointsBalance} loading={loading} />
      {isMember && (
        <>
          <ZudDivider />
          <PaymentMethodRow paymentMethod={defaultPaymentMethod} loading={loading} />
        </>
      )}
    </ZudContainer>
  );
}

const STATUS_OF_PAUSE: Partial<Record<EPauseStatus, string>> = {
  [EPauseStatus.Paused]: 'Paused',
  [EPauseStatus.Pending]: 'Pending Pause',
};

function PointsRow({ balance, loading }: { balance?: number | null; loading: boolean }) {
  const text = useConfigurableText();
  const { pointsName } = useAttendantWizardContext();
  if (loading || !pointsName) return <ZudSkeleton height={40} />;
  return <Row label={getBalanceTitle(text, pointsName)} value={balance?.toLocaleString() ?? 'None'} />;
}

function PaymentMethodRow({ paymentMethod, loading }: { paymentMethod?: PaymentMethod; loading: boolean }) {
  const { CardImage, cardLast4 } = useGetPaymentMethodDetails(paymentMethod, { width: 40, height: 26 });
  const { openPaymentSelector } = useOpenPaymentSelectorAttendantApp();
  if (loading) return <ZudSkeleton height={40} />;

  return (
    <Row
      label="Payment Method"
      value={
        <ZudContainer flexDirection="row" alignItems="center" gap={2}>
          {CardImage}
          <ZudText.BodySm color="info">{cardLast4 ? `Card ending in ${cardLast4}` : 'None'}</ZudText.BodySm>
        </ZudContainer>
      }
      action={{ icon: 'pencil', label: 'Change payment method', onPress: openPaymentSelector }}
    />
  );
}

interface RowProps {
  label: string;
  value: ReactNode;
  action?: { icon: string; label: string; onPress: () => void };
}

function Row({ label, value, action }: RowProps) {
  return (
    <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
      <ZudContainer flexShrink={1}>
        <ZudLabelValueList details={[{ label, value }]} />
      </ZudContainer>
      {action && (
        <ZudIconButton
          icon={action.icon}
          buttonType="outlined"
          colorType="primary"
          size="sm"
          accessibilityLabel={action.label}
          onPress={action.onPress}
        />
      )}
    </ZudContainer>
  );
}
