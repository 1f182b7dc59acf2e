import { EConfigurableText, EInvoiceStatus } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { WalletBalancePriceRow } from '@/features/checkout/price-rows/adjustmentRows';
import { PriceRowButton } from '@/features/checkout/price-rows/PriceRowButton';
import { useWalletState } from './WalletState';

type AddRemoveWalletBalanceButtonProps = {
  /** In cents; below 0 for what the wallet pays. */
  appliedCredits: number;
  /** In cents. */
  amountDue: number;
  invoiceStatus: string | null;
  bold?: boolean;
  /** Whether it stands by itself, and not in a card with others. */
  soloButton?: boolean;
  loading?: boolean;
};

/** Turns the wallet's part in a purchase on and off, for as long as the invoice can change. */
export function AddRemoveWalletBalanceButton({
  appliedCredits,
  amountDue,
  invoiceStatus,
  bold = true,
  soloButton = false,
  loading = false,
}: AddRemoveWalletBalanceButtonProps) {
  const [{ useWalletBalance }, merge] = useWalletState();
  const text = useConfigurableText();
  const canChange = invoiceStatus === EInvoiceStatus.Draft;

  if (useWalletBalance) {
    return (
      <WalletBalancePriceRow
        testID={TEST_IDS.AddRemoveWalletBalanceButton_AccountCreditsRow}
        isCard={soloButton}
        loading={loading}
        colorType="primary"
        bold={bold}
        appliedBalance={appliedCredits}
        handleRemove={canChange ? () => merge({ useWalletBalance: false }) : undefined}
      />
    );
  }
  const walletName = text(EConfigurableText.WalletName, 'gift card').toLowerCase();
  return (
    canChange &&
    amountDue > 0 && (
      <PriceRowButton
        soloButton={soloButton}
        loading={loading}
        disabled={loading}
        colorType="primary"
        iconLeft="wallet-outline"
        label={`Apply ${walletName} balance`}
        onPress={() => merge({ useWalletBalance: true })}
      />
    )
  );
}
