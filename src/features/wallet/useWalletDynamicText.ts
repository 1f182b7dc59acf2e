import type { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

/** What the wallet's history says of each kind of transaction, and when there is none. */
export function useWalletDynamicText(): typeof DEFAULT_TEXTS {
  const text = useConfigurableText();
  const explanation = text(
    'WALLET_HISTORY_NO_HISTORY_TEXT',
    DEFAULT_TEXTS.WALLET_HISTORY_NO_HISTORY_TEXT,
    'mayBeEmpty',
  );
  const emptiness: Partial<Record<string, 'mayBeEmpty' | ''>> = {
    // One of the two says that there is none.
    WALLET_HISTORY_NO_HISTORY_HEADER: explanation && 'mayBeEmpty',
    WALLET_HISTORY_NO_HISTORY_TEXT: 'mayBeEmpty',
  };
  const texts = keysOf(DEFAULT_TEXTS).map(key => [key, text(key, DEFAULT_TEXTS[key], emptiness[key])]);
  return Object.fromEntries(texts);
}

const DEFAULT_TEXTS = {
  WALLET_HISTORY_GIFT_CARD_REDEEMED: 'Gift card redeemed',
  WALLET_HISTORY_APPLIED_TO_TRANSACTION: 'Applied to payment',
  WALLET_HISTORY_APPLIED_TO_PLAN_PAYMENT: 'Plan payment',
  WALLET_HISTORY_APPLIED_TO_WASH_PURCHASE: 'Wash purchase',
  WALLET_HISTORY_CUSTOMER_SUPPORT_CREDIT: 'Customer support credit',
  WALLET_HISTORY_CUSTOMER_SUPPORT_DECREASE: 'Customer support credit decrease',
  WALLET_HISTORY_LOYALTY_REWARD: 'Loyalty reward',
  WALLET_HISTORY_SPIN_TO_WIN_REWARD: 'Spin to win reward',
  WALLET_HISTORY_REFERRAL_CREDIT: 'Referral credit',
  WALLET_HISTORY_PROMOTION_REWARD: 'Promotional reward',
  WALLET_HISTORY_CASH_DEPOSIT: 'Cash deposit',
  WALLET_HISTORY_OTHER: 'Other',
  WALLET_HISTORY_NO_HISTORY_HEADER: 'No wallet history yet',
  WALLET_HISTORY_NO_HISTORY_TEXT: 'Any changes to your wallet balance will show up here.',
} satisfies Partial<Record<EConfigurableText, string>>;

const keysOf = <Key extends string>(record: Record<Key, unknown>) => Object.keys(record) as Key[];
