import { StyleSheet, View } from 'react-native';
import type { Invoice } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudCard, ZudContainer, ZudLoadingIndicator } from '@/ui';
import { useSurchargeFromInvoice } from './surcharge';
import { AmountDueSection, PPWSubtotalSection, TotalSection } from './totalSections';
import { useTotalCardData } from './useTotalCardData';

type TotalProps = {
  invoice: Invoice | null | undefined;
  /** What the server had taken off, in cents, before it made the invoice. */
  discounts?: number | null;
  discountsLabel?: string | null;
  /** While the invoice loads or changes. */
  loading?: boolean;
};

type TotalCardProps = TotalProps & { appliedGiftCardState?: AppliedGiftCardState | null };
type TotalCardOldProps = TotalProps & { appliedGiftCardStates: AppliedGiftCardState[] };

/** What a purchase costs, and what of it is due now. It stands within a `StoredWashStateProvider`. */
export function TotalCard({ appliedGiftCardState, ...total }: TotalCardProps) {
  return (
    <ZudContainer backgroundColor="white" borderWidth={1} borderColor="borderGray" borderRadius="md" padding={4}>
      <Total {...total} appliedGiftCardStates={appliedGiftCardState ? [appliedGiftCardState] : []} />
    </ZudContainer>
  );
}

/** The same in the kit's card, for any number of gift cards. */
export function TotalCardOld(total: TotalCardOldProps) {
  return (
    <ZudCard borderRadius="md" padding={4}>
      <Total {...total} />
    </ZudCard>
  );
}

function Total({ invoice, discounts, discountsLabel, appliedGiftCardStates, loading }: TotalCardOldProps) {
  const data = useTotalCardData(invoice, discounts);
  const surcharge = useSurchargeFromInvoice(invoice);

  if (!invoice) return loading ? <ZudLoadingIndicator /> : <SomethingWentWrongScreen />;
  return (
    <View>
      {/* Unseen while they change, the rows keep their place, and so does all around them. */}
      <View aria-hidden={loading} style={{ opacity: loading ? 0 : 1 }}>
        <PPWSubtotalSection
          payPerWashTotalCard={data}
          discounts={discounts}
          discountsLabel={discountsLabel}
          {...surcharge}
        />
        <TotalSection tax={data.tax} total={data.total} />
        <AmountDueSection
          amountDue={data.amountDue}
          invoiceAppliedCredits={data.invoiceAppliedCredits}
          appliedGiftCardStates={appliedGiftCardStates}
        />
      </View>
      {loading && (
        <View style={StyleSheet.absoluteFill}>
          <ZudLoadingIndicator />
        </View>
      )}
    </View>
  );
}
