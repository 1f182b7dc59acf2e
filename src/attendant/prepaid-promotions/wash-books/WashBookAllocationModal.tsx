import { useState } from 'react';
import { ZudModal } from '@/ui';
import { WashBookAllocationModalForm, type WashBookAllocationModalFormProps } from './WashBookAllocationModalForm';
import type { CardAllocation } from './WashBooksContextAttendantApp';

interface WashBookAllocationModalProps extends Omit<WashBookAllocationModalFormProps, 'setIsFree'> {
  visible: boolean;
  onDismiss: () => void;
  onAddCard: (card: CardAllocation) => void;
}

/** Asks for a card, and how many washes are loaded onto it. */
export function WashBookAllocationModal({ visible, onDismiss, onAddCard, ...form }: WashBookAllocationModalProps) {
  const [isFree, setIsFree] = useState(false);

  return (
    <ZudModal
      visible={visible}
      onDismiss={onDismiss}
      width="large"
      padding={4}
      gap={4}
      header={{ titleText: 'Add Wash Book', onClose: onDismiss }}
      actionsConfig={{
        flexDirection: 'row',
        actions: [
          { label: 'Cancel', mode: 'secondary-action-outlined', onPress: onDismiss },
          {
            label: 'Add Card',
            mode: 'principal-action',
            submitButtonConfig: {
              checkIsDirty: false,
              disabled: !isFree,
              submitFormAction: ({ cardNumber, quantity }: CardAllocation) =>
                onAddCard({ cardNumber: cardNumber.trim(), quantity }),
            },
          },
        ],
      }}
    >
      <WashBookAllocationModalForm {...form} setIsFree={setIsFree} />
    </ZudModal>
  );
}
