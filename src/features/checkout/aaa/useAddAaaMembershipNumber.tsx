import { use } from 'react';
import { useToRef } from '@/core';
import { BottomSheetContext } from '@/ui';
import { AaaMembershipNumberSheet, type AaaMembershipNumberSheetProps } from './AaaMembershipNumberSheet';

/** Asks for a motor club membership number in the app's sheet, which has gone when the number is handed on. */
export function useAddAaaMembershipNumber(purchase: AaaMembershipNumberSheetProps) {
  const { setContentAndOpenModal, closeBottomSheetModal } = use(BottomSheetContext);
  // The sheet outlives this render, and the purchase may change under it.
  const latest = useToRef(purchase);

  return {
    handleAddAaaMembershipNumberClick() {
      setContentAndOpenModal(
        <AaaMembershipNumberSheet
          isWash={purchase.isWash}
          validatePromoCode={code => latest.current.validatePromoCode(code)}
          onAddMembershipNumber={async (...found) => {
            closeBottomSheetModal();
            await latest.current.onAddMembershipNumber(...found);
          }}
        />,
        SHEET_CHANGE_MS,
      );
    },
  };
}

/** The sheet with the choice goes down first. */
const SHEET_CHANGE_MS = 500;
