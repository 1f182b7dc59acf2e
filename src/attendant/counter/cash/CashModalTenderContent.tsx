import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import { ZudContainer, ZudFormCurrencyInput, ZudPressableCard, ZudText } from '@/ui';
import { CashModalRow } from './CashModalRow';

export interface TenderForm {
  /** In dollars. */
  cashReceived: number;
}

interface CashModalTenderContentProps {
  drawerName: string;
  /** In dollars. */
  total: number;
  acceptsCoins: boolean;
  onChangeCashDrawer: () => void;
}

export function CashModalTenderContent({
  drawerName,
  total,
  acceptsCoins,
  onChangeCashDrawer,
}: CashModalTenderContentProps) {
  return (
    <>
      <ZudPressableCard padding={4} showArrow onPress={onChangeCashDrawer}>
        <ZudContainer flexShrink={1}>
          <ZudText.BodyMd>Selected Cash Drawer: {drawerName}</ZudText.BodyMd>
        </ZudContainer>
      </ZudPressableCard>
      <CashModalRow
        testID={TEST_IDS.PayWithCashModal_ZudContainer_TotalDue}
        label="Total Due"
        value={formatCurrency(total)}
      />
      <ZudContainer testID={TEST_IDS.PayWithCashModal_ZudContainer_CashReceived}>
        <ZudFormCurrencyInput
          name={'cashReceived' satisfies keyof TenderForm}
          label="Cash Received"
          accessibilityLabel="Cash Received"
          keyboardType="decimal-pad"
          // Whoever comes back from the change finds what they typed.
          watchDefaultValue={false}
          rules={{
            required: true,
            validate: (amount: number) => getCashReceivedHelperText(amount, total, acceptsCoins) || amount > 0,
          }}
        />
      </ZudContainer>
    </>
  );
}

/** Why the amount won't do; empty where it does, or where there is none yet. The amounts are in dollars. */
export function getCashReceivedHelperText(amount: number | null | undefined, total: number, acceptsCoins: boolean) {
  if (!amount) return '';
  if (amount < total) return 'Cash received cannot be less than amount due';
  return acceptsCoins || Number.isInteger(amount) ? '' : 'Cash received must be a whole number';
}
