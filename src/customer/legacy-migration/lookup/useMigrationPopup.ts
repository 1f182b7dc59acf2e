import { use } from 'react';
import { EPopupTrigger } from '@/common';
import { useOnChange } from '@/core';
import { PopupContext } from '@/customer/popups/PopupContext';

/** Shows what the tenant has to say to whoever begins to look for their plan. */
export function useMigrationPopup() {
  const { trigger } = use(PopupContext);

  useOnChange(() => {
    trigger(EPopupTrigger.PosMigrationStart).catch(() => {
      // Reported by the request. The customer misses nothing.
    });
  }, []);
}
