import { ZudContainer, ZudDivider, ZudSkeleton } from '@/ui';
import { ERefundMethod } from './ERefundMethod';

/** As large as the form that takes its place. */
export function RefundTransactionModalSkeleton({ originalPaymentMethod }: { originalPaymentMethod: ERefundMethod }) {
  const fields = originalPaymentMethod === ERefundMethod.Cash ? CASH_FIELDS : FIELDS;
  return (
    <>
      <ZudContainer padding={4} gap={2} backgroundColor="gray200" borderRadius="md">
        <ZudSkeleton width="60%" height={20} />
        <ZudSkeleton width="80%" height={20} />
        <ZudSkeleton width="70%" height={20} />
        <ZudDivider />
        <ZudSkeleton width="65%" height={20} />
      </ZudContainer>
      {fields.map(({ id, height }) => (
        <ZudSkeleton key={id} height={height} />
      ))}
    </>
  );
}

const FIELDS = [
  { id: 'amount', height: 56 },
  { id: 'reason', height: 56 },
  { id: 'comment', height: 96 },
];
const CASH_FIELDS = [{ id: 'drawer', height: 56 }, ...FIELDS];
