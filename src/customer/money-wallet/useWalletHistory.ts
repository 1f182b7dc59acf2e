import { ETransactionTypeKey, EWalletTransactionCategory, toDate } from '@/common';
import type { useWalletDynamicText } from '@/features/wallet/useWalletDynamicText';
import { useWalletContext } from '@/features/wallet/WalletContext';
import type { WalletTransaction } from '@/features/wallet/WalletTransaction';

/** How the history writes a transaction. */
export function useWalletHistory(transaction: WalletTransaction) {
  const { walletDynamicText } = useWalletContext();
  const { category, amount, endingBalance, date } = transaction;
  const isPending = category === EWalletTransactionCategory.ApplyToInvoice && transaction.isTypePending;
  const sign = amount > 0 ? '+' : '';

  return {
    itemLabel: isPending ? 'Pending' : walletDynamicText[getTextKey(transaction)],
    itemDate: toDate(date).toLocaleDateString('en-US', { year: 'numeric', month: '2-digit', day: '2-digit' }),
    transactionAmountLabel: sign + formatDollars(amount),
    // The plain success colour is too light for texts.
    transactionColor: amount < 0 ? ('error' as const) : ('successDark' as const),
    endingBalanceLabel: endingBalance == null ? undefined : `Bal: ${formatDollars(endingBalance)}`,
    transactionIcon: ICONS[category] ?? 'currency-usd',
  };
}

/** As the platform's other statements write them, whatever the device's language. They may come as texts. */
const formatDollars = (dollars: number) =>
  Number(dollars).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

type TextKey = keyof ReturnType<typeof useWalletDynamicText>;

function getTextKey({ category, invoiceType, amount }: WalletTransaction): TextKey {
  switch (category) {
    case EWalletTransactionCategory.ApplyToInvoice:
      return WASHES.includes(invoiceType)
        ? 'WALLET_HISTORY_APPLIED_TO_WASH_PURCHASE'
        : 'WALLET_HISTORY_APPLIED_TO_PLAN_PAYMENT';
    case EWalletTransactionCategory.ManualAdjustment:
      return amount > 0 ? 'WALLET_HISTORY_CUSTOMER_SUPPORT_CREDIT' : 'WALLET_HISTORY_CUSTOMER_SUPPORT_DECREASE';
    default:
      return TEXTS[category] ?? 'WALLET_HISTORY_OTHER';
  }
}

const { OnSiteWash, RemoteWash, SelfServiceWash } = ETransactionTypeKey;
const WASHES: WalletTransaction['invoiceType'][] = [OnSiteWash, RemoteWash, SelfServiceWash];

const TEXTS: Partial<Record<EWalletTransactionCategory, TextKey>> = {
  [EWalletTransactionCategory.GiftCardRedemption]: 'WALLET_HISTORY_GIFT_CARD_REDEEMED',
  [EWalletTransactionCategory.LoyaltyRedemption]: 'WALLET_HISTORY_LOYALTY_REWARD',
  [EWalletTransactionCategory.SpinnerGamePrize]: 'WALLET_HISTORY_SPIN_TO_WIN_REWARD',
  [EWalletTransactionCategory.ReferralCode]: 'WALLET_HISTORY_REFERRAL_CREDIT',
  [EWalletTransactionCategory.CustomerJourneyAddCredits]: 'WALLET_HISTORY_PROMOTION_REWARD',
  [EWalletTransactionCategory.CashMachineDeposit]: 'WALLET_HISTORY_CASH_DEPOSIT',
};

const ICONS: Partial<Record<EWalletTransactionCategory, string>> = {
  [EWalletTransactionCategory.GiftCardRedemption]: 'gift',
  [EWalletTransactionCategory.ApplyToInvoice]: 'car-wash',
};
