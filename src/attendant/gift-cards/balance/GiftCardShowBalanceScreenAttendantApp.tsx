import {
  EGiftCardTypeId,
  GIFT_CARD_TRANSACTION_TYPE_FILTER_OPTIONS,
  toCurrency,
  toDisplayTime,
  toShortWeekdayMonthDayYear,
} from '@/common';
import { TEST_IDS } from '@/core';
import { useGiftCardBalanceCheckContext } from '@/features/gift-cards/balance/GiftCardBalanceCheckContext';
import type { GiftCardBalanceTransaction } from '@/features/gift-cards/balance/useGiftCardBalanceCheckState';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  ZudButton,
  ZudCard,
  ZudContainer,
  ZudDivider,
  ZudIcon,
  ZudPillWithText,
  ZudScrollContainer,
  ZudText,
} from '@/ui';
import { useNextTransactions } from './useNextTransactions';

export function GiftCardShowBalanceScreenAttendantApp() {
  const { balanceData } = useGiftCardBalanceCheckContext();
  if (!balanceData) {
    return <SomethingWentWrongScreen customText="No gift card data available. Please go back and try again." />;
  }
  const { giftCardCode, giftCardType, originalBalanceInCents, redeemedToDateInCents, currentBalanceInCents } =
    balanceData;

  return (
    <ZudContainer testID={TEST_IDS.GiftCardShowBalanceScreenAttendantApp_ScrollView} flex={1}>
      <ZudScrollContainer padding={4} gap={4}>
        <ZudCard padding={4} gap={2}>
          <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
            <ZudText.CaptionMd color="grayDark">GIFT CARD CODE</ZudText.CaptionMd>
            <ZudPillWithText text={getCardTypeLabel(giftCardType)} size="md" shade="light" colorType="primary" />
          </ZudContainer>
          <ZudText.H4 color="black" fontWeight="bold">
            {giftCardCode}
          </ZudText.H4>
        </ZudCard>
        <ZudContainer flexDirection="row" flexWrap="wrap" gap={4}>
          <Balance
            label="ORIGINAL BALANCE"
            cents={originalBalanceInCents}
            testID={TEST_IDS.GiftCardShowBalanceScreenAttendantApp_ZudText_OGBalance}
          />
          <Balance
            label="REDEEMED TO DATE"
            cents={redeemedToDateInCents}
            testID={TEST_IDS.GiftCardShowBalanceScreenAttendantApp_ZudText_RedeemedToDate}
          />
          <Balance
            label="CURRENT BALANCE"
            cents={currentBalanceInCents}
            testID={TEST_IDS.GiftCardShowBalanceScreenAttendantApp_ZudText_RemainingBalance}
          />
        </ZudContainer>
        <History />
      </ZudScrollContainer>
    </ZudContainer>
  );
}

const getCardTypeLabel = (type: EGiftCardTypeId) => CARD_TYPES[type] ?? 'Gift Card';
const CARD_TYPES: Partial<Record<EGiftCardTypeId, string>> = {
  [EGiftCardTypeId.ZUD]: 'ZUD Gift Card',
  [EGiftCardTypeId.WorldGiftCard]: 'World Gift Card',
};

function Balance({ label, cents, testID }: { label: string; cents: number | null | undefined; testID: string }) {
  return (
    <ZudContainer flexGrow={1} flexBasis={150}>
      <ZudCard padding={4} gap={2}>
        <ZudText.CaptionMd color="grayDark">{label}</ZudText.CaptionMd>
        <ZudText.H5 color="black" fontWeight="bold" testID={testID}>
          {typeof cents === 'number' ? toCurrency(cents) : 'N/A'}
        </ZudText.H5>
      </ZudCard>
    </ZudContainer>
  );
}

function History() {
  const { transactions, hasMoreTransactions } = useGiftCardBalanceCheckContext();
  const { isLoading, loadMore } = useNextTransactions();
  return (
    <ZudCard padding={4} gap={3}>
      <ZudText.BodyLg color="black" fontWeight="bold" role="heading">
        Redemption History
      </ZudText.BodyLg>
      {transactions.length > 0 && (
        <>
          <ZudContainer flexDirection="row" gap={2}>
            <ColumnHeader icon="calendar" title="Date/Time" />
            <ColumnHeader icon="file-document-outline" title="Transaction Type" />
            <ColumnHeader icon="currency-usd" title="Amount" isLast />
          </ZudContainer>
          <ZudDivider />
          {transactions.map(transaction => (
            <Transaction key={transaction.id} {...transaction} />
          ))}
          {hasMoreTransactions && (
            <ZudButton
              buttonType="text"
              colorType="primary"
              label="Load More"
              loading={isLoading}
              disabled={isLoading}
              onPress={loadMore}
            />
          )}
        </>
      )}
    </ZudCard>
  );
}

function ColumnHeader({ icon, title, isLast }: { icon: string; title: string; isLast?: boolean }) {
  return (
    <ZudContainer
      flex={1}
      flexDirection="row"
      alignItems="center"
      justifyContent={isLast ? 'flex-end' : 'flex-start'}
      gap={1}
    >
      <ZudIcon icon={icon} size="xs" color="grayDark" />
      <ZudText.BodySm color="grayDark">{title}</ZudText.BodySm>
    </ZudContainer>
  );
}

function Transaction({ date, type, transactionTypeId, amountInCents }: GiftCardBalanceTransaction) {
  const label = GIFT_CARD_TRANSACTION_TYPE_FILTER_OPTIONS.find(({ id }) => id === transactionTypeId)?.label;
  return (
    <>
      <ZudContainer
        testID={TEST_IDS.GiftCardShowBalanceScreenAttendantApp_ZudContainer_Transaction}
        accessibilityLabel={`${date} | ${type} | ${amountInCents}`}
        flexDirection="row"
        gap={2}
      >
        <ZudContainer flex={1}>
          <ZudText.BodyMd color="black" fontWeight="bold">
            {toShortWeekdayMonthDayYear(date)}
          </ZudText.BodyMd>
          <ZudText.BodySm color="grayDark">{toDisplayTime(date)}</ZudText.BodySm>
        </ZudContainer>
        <ZudContainer flex={1}>
          <ZudText.BodyMd color="black">{label ?? 'Unknown'}</ZudText.BodyMd>
        </ZudContainer>
        <ZudContainer flex={1}>
          <ZudText.BodyMd color="black" align="right">
            {amountInCents >= 0 ? '+' : ''}
            {toCurrency(amountInCents)}
          </ZudText.BodyMd>
        </ZudContainer>
      </ZudContainer>
      <ZudDivider />
    </>
  );
}
