import { namesake } from '@/common/lists/namesake';

export enum ERefundReason {
  Other = 'OTHER',
  Duplicate = 'DUPLICATE',
  RequestedByCustomer = 'REQUESTED_BY_CUSTOMER',
  Fraudulent = 'FRAUDULENT',
  ProcessPaymentError = 'PROCESS_PAYMENT_ERROR',
}

export enum ERefundReasonLabel {
  Other = 'Other',
  Duplicate = 'Duplicate',
  RequestedByCustomer = 'Requested By Customer',
  Fraudulent = 'Fraudulent',
  ProcessPaymentError = 'Process Payment Error',
}

export function mapRefundReasonToLabel(reason: ERefundReason): ERefundReasonLabel;
export function mapRefundReasonToLabel(reason: string): ERefundReasonLabel | undefined;
export function mapRefundReasonToLabel(reason: string) {
  return namesake(ERefundReason, ERefundReasonLabel, reason);
}
