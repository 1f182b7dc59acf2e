import { useState } from 'react';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { useAllocationManager } from '@/features/prepaid-promotions/recipients/useAllocationManager';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

interface RecipientsFormOptions {
  /** The customer, who gets everything unless they say otherwise. */
  defaultRecipient: PrepaidPromotionRecipient;
  productQuantity: number;
}

export function useSelectRecipientsForm({ defaultRecipient, productQuantity }: RecipientsFormOptions) {
  const { recipients, handleRecipientChange } = usePrepaidPromotionPurchaseContext();
  const [isAddingRecipient, setIsAddingRecipient] = useState(false);
  const { allocations, validation, ...manager } = useAllocationManager({
    totalQuantityToAllocate: productQuantity,
    initialAllocations: recipients ?? [defaultRecipient],
    onAllocationsChange: handleRecipientChange,
  });

  return {
    recipientList: allocations,
    allocatedQuantity: validation.totalAllocated,
    isValid: validation.isValid,
    isAddingRecipient,
    addRecipient: () => setIsAddingRecipient(true),
    cancelAddRecipient: () => setIsAddingRecipient(false),
    submitRecipient: manager.addAllocation,
    handleUpdateRecipientQuantity: (quantity: number, index: number) =>
      manager.updateAllocationQuantity(index, quantity),
    handleDeleteRecipient: manager.deleteAllocation,
  };
}
