import {
  type ComponentType,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useRef,
  useState,
} from 'react';
import { EBrandingImage } from '@/common';
import { ModalContext, type ModalContextValue, useZudThemeContext } from '@/core';
import { useOneAtATime } from '@/ui/buttons/useOneAtATime';
import { ActionCompleteModal } from './ActionCompleteModal';
import { ConfirmModal } from './ConfirmModal';
import { DialogHost } from './DialogHost';
import { EkErrorModal } from './EkErrorModal';
import { EkTransparentLoadingModal } from './EkTransparentLoadingModal';
import { InformationModal } from './InformationModal';
import { LoadingModal } from './LoadingModal';
import { LottieAnimationModal } from './LottieAnimationModal';
import {
  closeModal,
  EModalType,
  isFailure,
  isLoading,
  isQuestionAfter,
  type ModalState,
  NO_MODAL,
  showModal,
  updateActionComplete,
} from './ModalState';
import { SupportEntryContext, type SupportEntryProps } from './SupportEntryContext';
import { ZudModalWithButtons } from './ZudModalWithButtons';

type ModalProviderProps = PropsWithChildren<{
  /** The way to help that error messages offer. */
  supportEntry?: ComponentType<SupportEntryProps>;
}>;

/** Shows the app's one modal above all that is drawn below this provider. */
export function ModalProvider({ supportEntry, children }: ModalProviderProps) {
  const [modal, setModal] = useState(NO_MODAL);
  // Screens name the operations in their effects: they keep their identity.
  const [operations] = useState(() => createOperations(setModal));

  return (
    <ModalContext value={{ ...operations, isVisible: modal.type !== EModalType.None }}>
      <SupportEntryContext value={supportEntry}>
        <DialogHost>
          <DialogHost>{children}</DialogHost>
          {modal !== NO_MODAL && <HostedModals modal={modal} setModal={setModal} />}
        </DialogHost>
      </SupportEntryContext>
    </ModalContext>
  );
}

type SetModal = Dispatch<SetStateAction<ModalState>>;

function createOperations(setModal: SetModal): Omit<ModalContextValue, 'isVisible'> {
  return {
    close: () => setModal(closeModal),
    closeLoading: () => setModal(modal => (isLoading(modal) ? closeModal(modal) : modal)),
    showLoading: () => setModal(modal => ({ ...modal, type: EModalType.LoadingTransparent })),
    showLoadingWithText: (text = 'Loading') =>
      setModal(modal => showModal(modal, EModalType.LoadingWithText, { text })),
    showError: (
      message = "On it! We're working hard to fix it.",
      headerText = 'Oh, no! Something went wrong!',
      onDismiss,
      customErrorIcon,
    ) => setModal(modal => showModal(modal, EModalType.Error, { message, headerText, onDismiss, customErrorIcon })),
    confirm: options => setModal(modal => showModal(modal, EModalType.Confirm, options)),
    confirmWithButtons: options => setModal(modal => showModal(modal, EModalType.ConfirmWithButtons, options)),
    actionComplete: options => setModal(modal => showModal(modal, EModalType.ActionComplete, options)),
    updateActionComplete: fields => setModal(modal => updateActionComplete(modal, fields)),
    inform: options => setModal(modal => showModal(modal, EModalType.Information, options)),
    lottieAnimation: options => setModal(modal => showModal(modal, EModalType.LottieAnimation, options)),
  };
}

type HostedModalsProps = { modal: ModalState; setModal: SetModal };

function HostedModals({ modal, setModal }: HostedModalsProps) {
  const generic = useZudThemeContext().images[EBrandingImage.Generic];
  const { type, records } = modal;
  const error = records[EModalType.Error]?.options;
  const information = records[EModalType.Information];
  const animation = records[EModalType.LottieAnimation];
  const actionComplete = records[EModalType.ActionComplete];
  const withButtons = records[EModalType.ConfirmWithButtons]?.options;

  // The modal goes first, or it would take one that the action shows away with it.
  const closeThen = (action?: () => void) => () => {
    setModal(closeModal);
    action?.();
  };

  return (
    <>
      <EkErrorModal {...error} visible={type === EModalType.Error} onDismiss={closeThen(error?.onDismiss)} />
      <LoadingModal {...records[EModalType.LoadingWithText]?.options} loading={type === EModalType.LoadingWithText} />
      <EkTransparentLoadingModal visible={type === EModalType.LoadingTransparent} />
      <HostedConfirmModal
        key={`confirm ${records[EModalType.Confirm]?.showing}`}
        modal={modal}
        setModal={setModal}
        closeThen={closeThen}
      />
      <ActionCompleteModal
        key={`actionComplete ${actionComplete?.showing}`}
        {...actionComplete?.options}
        visible={type === EModalType.ActionComplete}
      />
      <InformationModal
        key={`information ${information?.showing}`}
        {...information?.options}
        image={information?.options.image ?? (generic.uri ? { uri: generic.uri } : undefined)}
        visible={type === EModalType.Information}
        onClose={closeThen(information?.options.onClose)}
      />
      <LottieAnimationModal
        key={`animation ${animation?.showing}`}
        {...animation?.options}
        visible={type === EModalType.LottieAnimation}
        onClose={closeThen(animation?.options.onClose)}
      />
      {type === EModalType.ConfirmWithButtons && withButtons && (
        <ZudModalWithButtons {...withButtons} visible onClose={closeThen(withButtons.onClose)} />
      )}
    </>
  );
}

type HostedConfirmModalProps = HostedModalsProps & { closeThen: (action?: () => void) => () => void };

function HostedConfirmModal({ modal, setModal, closeThen }: HostedConfirmModalProps) {
  const { isBusy, run } = useOneAtATime();
  const isAnswered = useRef(false);
  const record = modal.records[EModalType.Confirm];
  if (!record) {
    return null;
  }
  const { showing, options } = record;
  const { onConfirm, onDeny, onCancel, showCancel = true, showCloseIcon = false, autoCloseOnConfirm = true } = options;

  // What the action shows goes with the modal, but for the message that it has failed, and for a next question.
  const close = () => {
    isAnswered.current = true;
    setModal(current => (isFailure(current) || isQuestionAfter(current, showing) ? current : closeModal(current)));
  };
  // While it fades out, a second tap still reaches its buttons.
  const answer: typeof run = async (...action) => {
    if (!isAnswered.current) await run(...action);
  };
  const dismiss = (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    closeThen(action)();
  };

  return (
    <ConfirmModal
      visible={modal.type === EModalType.Confirm}
      headerText={options.headerText}
      content={options.content}
      message={options.message}
      confirmText={options.confirmText || 'Confirm'}
      denyText={options.denyText || 'Deny'}
      cancelText={options.cancelText || 'Cancel'}
      loading={isBusy}
      onConfirm={() => answer(onConfirm, autoCloseOnConfirm ? close : undefined)}
      onDeny={onDeny && (() => answer(onDeny, close))}
      onCancel={showCancel ? dismiss(onCancel) : undefined}
      onClose={showCloseIcon ? dismiss() : undefined}
    />
  );
}
