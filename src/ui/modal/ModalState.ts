import type { ReactNode } from 'react';
import type {
  ActionCompleteOptions,
  ConfirmOptions,
  ConfirmWithButtonsOptions,
  InformOptions,
  LottieAnimationOptions,
} from '@/core';

export enum EModalType {
  None = 'none',
  LoadingTransparent = 'loadingTransparent',
  LoadingWithText = 'loadingWithText',
  Error = 'error',
  Confirm = 'confirm',
  ConfirmWithButtons = 'confirmWithButtons',
  ActionComplete = 'actionComplete',
  Information = 'information',
  LottieAnimation = 'lottieAnimation',
}

/** The modal on the screen, and what each kind was shown with last: one that fades out keeps its texts. */
export type ModalState = {
  type: EModalType;
  records: { [Type in keyof ModalOptions]?: { showing: number; options: ModalOptions[Type] } };
};

type ModalOptions = {
  [EModalType.LoadingWithText]: { text: string };
  [EModalType.Error]: { message: ReactNode; headerText: string; onDismiss?: () => void; customErrorIcon?: string };
  [EModalType.Confirm]: ConfirmOptions;
  [EModalType.ConfirmWithButtons]: ConfirmWithButtonsOptions;
  [EModalType.ActionComplete]: ActionCompleteOptions;
  [EModalType.Information]: InformOptions;
  [EModalType.LottieAnimation]: LottieAnimationOptions;
};

export const NO_MODAL: ModalState = { type: EModalType.None, records: {} };

export function showModal<Type extends keyof ModalOptions>(
  { records }: ModalState,
  type: Type,
  options: ModalOptions[Type],
): ModalState {
  const showing = (records[type]?.showing ?? 0) + 1;
  return { type, records: { ...records, [type]: { showing, options } } };
}

export const closeModal = ({ records }: ModalState): ModalState => ({ type: EModalType.None, records });

export function updateActionComplete(modal: ModalState, fields: Partial<ActionCompleteOptions>): ModalState {
  const record = modal.records[EModalType.ActionComplete];
  if (!record) {
    return modal;
  }
  const options = { ...record.options, ...fields };
  return { ...modal, records: { ...modal.records, [EModalType.ActionComplete]: { ...record, options } } };
}

/** Whether the modal tells of a failure. */
export function isFailure({ type, records }: ModalState) {
  return (
    type === EModalType.Error ||
    (type === EModalType.ActionComplete && Boolean(records[EModalType.ActionComplete]?.options.error))
  );
}

/** Whether the modal asks something else than the confirmation of that number did. */
export const isQuestionAfter = ({ type, records }: ModalState, showing: number) =>
  type === EModalType.ConfirmWithButtons ||
  (type === EModalType.Confirm && records[EModalType.Confirm]?.showing !== showing);

export const isLoading = ({ type }: ModalState) =>
  type === EModalType.LoadingTransparent || type === EModalType.LoadingWithText;
