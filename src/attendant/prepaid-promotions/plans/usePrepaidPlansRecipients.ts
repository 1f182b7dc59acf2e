import { useState } from 'react';
import { useAllocationManager } from '@/features/prepaid-promotions/recipients/useAllocationManager';
import { usePrepaidPlansContext } from './PrepaidPlansContext';

export function usePrepaidPlansRecipients({ productQuantity }: { productQuantity: number }) {
  const { recipients, setRecipients } = usePrepaidPlansContext();
  const manager = useAllocationManager({
    totalQuantityToAllocate: productQuantity,
    initialAllocations: recipients,
    onAllocationsChange: setRecipients,
  });
  // Somebody has to get what is bought, so the first is asked for at once.
  const [isAddingRecipient, setIsAddingRecipient] = useState(!recipients.length);
  const { isValid, totalAllocated, remainingToAllocate } = manager.validation;

  return {
    recipientList: manager.allocations,
    totalAllocated,
    remainingToAllocate,
    isValid,
    isAddingRecipient,
    addRecipient: () => setIsAddingRecipient(true),
    cancelAddRecipient: () => setIsAddingRecipient(false),
    submitRecipient(recipient: (typeof recipients)[number]) {
      manager.addAllocation(recipient);
      setIsAddingRecipient(false);
    },
    handleUpdateRecipientQuantity: manager.updateAllocationQuantity,
    handleDeleteRecipient: manager.deleteAllocation,
  };
}
