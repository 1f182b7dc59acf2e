import { createContext, type ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { ELottieAnimations } from '@/common';
import { ContextUtility } from '@/core/state/ContextUtility';

export type ConfirmOptions = {
  onConfirm: () => unknown;
  onDeny?: () => unknown;
  onCancel?: () => void;
  content?: ReactNode;
  message?: ReactNode;
  headerText?: string;
  confirmText?: string;
  denyText?: string;
  cancelText?: string;
  /** On by default. */
  showCancel?: boolean;
  showCloseIcon?: boolean;
  /** On by default. It closes whatever modal is shown when `onConfirm` has ended, also one that this opened. */
  autoCloseOnConfirm?: boolean;
};

/** The kit's action button takes more than this. What is named here is all that `core` knows of it. */
export type ModalButton = { label: string; mode?: string; onPress?: () => void };

export type ConfirmWithButtonsOptions<Button extends ModalButton = ModalButton> = {
  titleText?: string;
  infoText?: string;
  buttons: Button[];
  onClose?: () => void;
};

export type ActionCompleteOptions = {
  submitting?: boolean;
  error?: { message?: string } | null;
  successAction?: () => void;
  errorAction?: () => void;
  defaultErrorText?: string;
  successTextTitle?: string;
  successTextButton?: string;
  /** Milliseconds after which `successAction` runs by itself. */
  successActionTimeout?: number;
};

export type InformOptions = {
  titleText?: string;
  bodyText?: string;
  image?: ImageSourcePropType;
  onClose?: () => void;
};

export type LottieAnimationOptions = {
  animation?: ELottieAnimations;
  headline?: string;
  message?: string;
  closeText?: string;
  showClose?: boolean;
  onClose?: () => void;
  /** Milliseconds after which the modal closes by itself. */
  timeout?: number;
  loop?: boolean;
  animationHeight?: number;
  isRichText?: boolean;
};

/** The app's one modal. Showing another replaces it, and nothing waits for it to close: answers come by callbacks. */
export type ModalContextValue = {
  isVisible: boolean;
  close: () => void;
  /** What was shown in place of the loader stays. */
  closeLoading: () => void;
  showLoading: () => void;
  showLoadingWithText: (message?: string) => void;
  showError: (message?: ReactNode, headerText?: string, onDismiss?: () => void, customErrorIcon?: string) => void;
  confirm: (options: ConfirmOptions) => void;
  confirmWithButtons: <Button extends ModalButton>(options: ConfirmWithButtonsOptions<Button>) => void;
  actionComplete: (options: ActionCompleteOptions) => void;
  /** Changes fields of the action result shown, and never the kind of modal. */
  updateActionComplete: (fields: Partial<ActionCompleteOptions>) => void;
  inform: (options: InformOptions) => void;
  lottieAnimation: (options: LottieAnimationOptions) => void;
};

const noProvider = () => ContextUtility.noContextProvider('Modal');

/** Filled by the kit, which draws the modals. */
export const ModalContext = createContext<ModalContextValue>({
  isVisible: false,
  close: noProvider,
  closeLoading: noProvider,
  showLoading: noProvider,
  showLoadingWithText: noProvider,
  showError: noProvider,
  confirm: noProvider,
  confirmWithButtons: noProvider,
  actionComplete: noProvider,
  updateActionComplete: noProvider,
  inform: noProvider,
  lottieAnimation: noProvider,
});
