import type { ComponentProps, ReactNode } from 'react';
import { type Invoice, isPaid } from '@/common';
import { getReadableMessage, useZudTheme } from '@/core';
import { AddRemoveGiftCardCard } from '@/features/checkout/gift-cards/AddRemoveGiftCardCard';
import { CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { DEFAULT_STORED_WASH_STATE, StoredWashStateProvider } from '@/features/checkout/totals/StoredWashStateProvider';
import { TotalCardOld } from '@/features/checkout/totals/TotalCard';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudContainer, ZudLoadingIndicator } from '@/ui';

type GiftCardProps = Pick<
  ComponentProps<typeof AddRemoveGiftCardCard>,
  'appliedGiftCardStates' | 'handleApplyGiftCardToInvoice' | 'handleRemoveGiftCardFromInvoice'
>;

interface PrepaidSubscriptionPaymentDisplayProps extends GiftCardProps {
  invoice: Invoice | null;
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;
  /** Why there is none. */
  invoiceError: unknown;
  productName: string;
  priceLabel: string;
  paymentMethodContent: ReactNode;
}

/** A plan whose whole term is paid at once, and what pays for it. */
export function PrepaidSubscriptionPaymentDisplay({
  invoice,
  loadingInvoice,
  invoiceError,
  productName,
  priceLabel,
  paymentMethodContent,
  ...giftCards
}: PrepaidSubscriptionPaymentDisplayProps) {
  const { colors } = useZudTheme();
  if (invoiceError) return <SomethingWentWrongScreen customText={getReadableMessage(invoiceError)} />;

  return (
    <ZudContainer gap={4}>
      <CheckoutItems items={[{ name: productName, price: priceLabel, image: <EkCarWashSvg fill={colors.accent} /> }]} />
      {invoice && isPaid(invoice) ? (
        <PaidNote />
      ) : (
        <>
          {invoice && <AddRemoveGiftCardCard invoice={invoice} loading={loadingInvoice} {...giftCards} />}
          <StoredWashStateProvider initial={DEFAULT_STORED_WASH_STATE} set={() => {}}>
            <TotalCardOld
              invoice={invoice}
              discounts={0}
              loading={loadingInvoice}
              appliedGiftCardStates={giftCards.appliedGiftCardStates}
            />
          </StoredWashStateProvider>
          {/* The card stays while the invoice changes: shown anew without one, this asks for a card each time. */}
          {loadingInvoice && !invoice ? <ZudLoadingIndicator /> : paymentMethodContent}
        </>
      )}
    </ZudContainer>
  );
}
