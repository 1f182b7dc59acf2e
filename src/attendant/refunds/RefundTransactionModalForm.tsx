import { type CashDrawerRecord, getDrawerName } from '@/attendant/counter/drawers/CashDrawerRecord';
import { ERefundReason, formatCurrency, mapRefundReasonToLabel } from '@/common';
import type { ZudColorKey } from '@/core';
import { ZudContainer, ZudDivider, ZudFormCurrencyInput, ZudFormSelectInput, ZudFormTextInput, ZudText } from '@/ui';
import { ERefundMethod } from './ERefundMethod';
import { findAmountProblem, getRefundableCents, isFullRefundForced, type RefundAmounts } from './refundAmounts';

interface RefundFormProps extends RefundAmounts {
  method: ERefundMethod;
  cashDrawers: CashDrawerRecord[];
  loadingDrawers: boolean;
  hasNoDrawers: boolean;
  disabled: boolean;
}

export function RefundTransactionModalForm({
  method,
  cashDrawers,
  loadingDrawers,
  hasNoDrawers,
  disabled,
  ...amounts
}: RefundFormProps) {
  const isForced = isFullRefundForced(amounts);
  const refundable = getRefundableCents(amounts) / 100;

  return (
    <>
      <ZudContainer padding={4} gap={2} backgroundColor="gray200" borderRadius="md">
        <SummaryRow label="Original Payment Method" value={method} />
        <SummaryRow label="Amount Paid" value={formatCurrency(amounts.originalTransactionAmount)} />
        <SummaryRow label="Previously Refunded" value={formatCurrency(amounts.previouslyRefunded)} color="errorDark" />
        <ZudDivider />
        <SummaryRow label="Available for Refund" value={formatCurrency(refundable)} color="successDark" />
      </ZudContainer>
      {method === ERefundMethod.Cash && (
        <ZudContainer gap={1}>
          <ZudFormSelectInput
            name="cashDrawer"
            label="Cash Drawer"
            rules={{ required: true }}
            disabled={disabled}
            items={cashDrawers.map(drawer => ({ label: getDrawerName(drawer), value: drawer.id }))}
          />
          {hasNoDrawers && (
            <ZudText.BodySm color="errorDark">No active cash drawers available at this location.</ZudText.BodySm>
          )}
          {loadingDrawers && <ZudText.BodySm>Loading cash drawers…</ZudText.BodySm>}
        </ZudContainer>
      )}
      <ZudFormCurrencyInput
        // What is left may have changed meanwhile.
        key={refundable}
        name="refundAmount"
        label="Refund Amount"
        placeholder="0.00"
        defaultValue={isForced ? refundable : undefined}
        disabled={disabled || isForced}
        helperText={isForced ? 'Payment processor does not allow partial refunds' : undefined}
        rules={{
          required: 'Refund amount is required',
          validate: (amount: number) => findAmountProblem(amount, amounts) ?? true,
        }}
      />
      <ZudFormSelectInput
        name="refundReason"
        label="Reason"
        rules={{ required: true }}
        disabled={disabled}
        items={REASONS.map(reason => ({ label: mapRefundReasonToLabel(reason), value: reason }))}
      />
      <ZudFormTextInput
        name="comment"
        label="Comment"
        placeholder="Details about the refund"
        numberOfLines={3}
        rules={{ required: true }}
        disabled={disabled}
      />
    </>
  );
}

const REASONS = [
  ERefundReason.Other,
  ERefundReason.Duplicate,
  ERefundReason.RequestedByCustomer,
  ERefundReason.Fraudulent,
  ERefundReason.ProcessPaymentError,
];

function SummaryRow({ label, value, color = 'black' }: { label: string; value: string; color?: ZudColorKey }) {
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" gap={4}>
      <ZudText.BodyMd color="black">{label}</ZudText.BodyMd>
      <ZudText.BodyMd fontWeight="bold" color={color}>
        {value}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
