import { use } from 'react';
import { EPopupTrigger } from '@/common';
import type { MenuOption } from '@/core';
import { PopupContext } from '@/customer/popups/PopupContext';

/** Gives what to do when the screen of a menu option comes to the front: the tenant may have a popup for it. */
export function useScreenLoadPopup() {
  const { trigger } = use(PopupContext);

  return (option: MenuOption) => {
    trigger(EPopupTrigger.ScreenLoad, undefined, option).catch(() => {
      // Reported. The screen is there without it.
    });
  };
}
