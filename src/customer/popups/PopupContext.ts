import { createContext } from 'react';
import type { EPopupTrigger } from '@/common';
import { ContextUtility, type MenuOption } from '@/core';
import type { RootNavigation } from '@/customer/links/useInAppLink';

export interface PopupContextValue {
  /**
   * Tells the server of a moment at which it may have a popup, and whether one came. `onClose` is called when the user
   * has closed it.
   */
  trigger: (trigger: EPopupTrigger, onClose?: () => void, menuOption?: MenuOption) => Promise<boolean>;
  /** Popups stand outside the screens: this is the navigation by which they open some. */
  initialize: (rootNavigation: RootNavigation) => void;
}

const noProvider = () => ContextUtility.noContextProvider('Popup');

export const PopupContext = createContext<PopupContextValue>({ trigger: noProvider, initialize: noProvider });
