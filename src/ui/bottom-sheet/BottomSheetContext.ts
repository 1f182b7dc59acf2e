import { createContext, type ReactElement } from 'react';
import { ContextUtility } from '@/core';

/** The app's one sheet. What it shows stands outside the screens and sees only the providers above the sheet's own. */
export type BottomSheetContextValue = {
  /** Brings back what the sheet showed last. */
  showBottomSheetModal: () => void;
  closeBottomSheetModal: () => void;
  /** Lets a sheet that is open go down first. The delay is in milliseconds. */
  setContentAndOpenModal: (content: ReactElement, delay?: number, onDismiss?: () => void) => void;
  /** Changes the content of the open sheet in its place, and opens the sheet when it is closed. */
  replaceModalContentIfOpen: (content: ReactElement, onDismiss?: () => void) => void;
};

const noProvider = () => ContextUtility.noContextProvider('BottomSheet');

export const BottomSheetContext = createContext<BottomSheetContextValue>({
  showBottomSheetModal: noProvider,
  closeBottomSheetModal: noProvider,
  setContentAndOpenModal: noProvider,
  replaceModalContentIfOpen: noProvider,
});
