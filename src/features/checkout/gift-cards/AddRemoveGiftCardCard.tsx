import { useState } from 'react';
import { EGiftCardTypeId, type GiftCardData, type Invoice, isDraft } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { ZudContainer } from '@/ui';
import { AddRemoveGiftCardButton } from './AddRemoveGiftCardButton';
import { ApplyGiftCardModal } from './ApplyGiftCardModal';

type AddRemoveGiftCardCardProps = {
  invoice?: Pick<Invoice, 'amount_due' | 'status'> | null;
  /** While the invoice loads or changes. */
  loading: boolean;
  appliedGiftCardStates: AppliedGiftCardState[];
  /** Fails with a message for the customer. */
  handleApplyGiftCardToInvoice: (card: GiftCardData) => unknown;
  /** Tells of its failures itself. */
  handleRemoveGiftCardFromInvoice: (card: GiftCardData) => unknown;
};

/** The gift cards that pay for a purchase, as many as it takes. */
export function AddRemoveGiftCardCard({
  invoice,
  loading,
  appliedGiftCardStates,
  handleApplyGiftCardToInvoice,
  handleRemoveGiftCardFromInvoice,
}: AddRemoveGiftCardCardProps) {
  const [isModalOpen, setIsModalOpen] = useState(false);
  const isSomethingDue = (invoice?.amount_due ?? 0) > 0;
  const button = {
    soloButton: true,
    loading,
    onApplyGiftCardClick: () => setIsModalOpen(true),
    removeGiftCard: handleRemoveGiftCardFromInvoice,
  };

  return (
    <>
      {isDraft(invoice) && (isSomethingDue || appliedGiftCardStates.length > 0) && (
        <ZudContainer fullWidth gap={4}>
          {isSomethingDue && <AddRemoveGiftCardButton {...button} />}
          {appliedGiftCardStates.map(state => (
            <AddRemoveGiftCardButton key={getKey(state.giftCardData)} {...button} appliedGiftCardState={state} />
          ))}
        </ZudContainer>
      )}
      {isModalOpen && (
        <ApplyGiftCardModal
          visible
          applyGiftCardToInvoice={handleApplyGiftCardToInvoice}
          onClose={() => setIsModalOpen(false)}
        />
      )}
    </>
  );
}

const getKey = ({ giftCardTypeId, giftCardCode, giftCardId }: GiftCardData) =>
  giftCardTypeId === EGiftCardTypeId.WorldGiftCard ? giftCardCode : giftCardId;
