import type { ReactNode } from 'react';
import { useOwnedState } from '@/core';
import type { ZudModalHeight } from './modalSizes';
import { type ZudActionsConfig, ZudModal, type ZudModalProps } from './ZudModal';

/** One step of the dialog, with whatever the dialog has of its own while it is shown. */
export type ZudModalStep = Partial<Omit<ZudModalProps, 'children' | 'actionsConfig'>> & {
  content: (operations: StepOperations) => ReactNode;
  actionsConfig?: (operations: StepOperations) => ZudActionsConfig;
};

type StepOperations = {
  goToNextStep: () => void;
  goToPrevStep: () => void;
  /** Counts from 0. */
  goToStep: (index: number) => void;
};

type ZudMultiStepModalProps = Omit<ZudModalProps, 'children' | 'minHeight' | 'maxHeight' | 'bodyKey'> & {
  steps: ZudModalStep[];
  /** Opens the dialog again at the step where it was closed. */
  saveStepOnClose?: boolean;
  /** The body keeps this height in every step. */
  height?: ZudModalHeight;
};

export function ZudMultiStepModal({ steps, saveStepOnClose = false, height, ...modal }: ZudMultiStepModalProps) {
  // It starts again at the first step whenever it opens or closes, unless the step is to be kept.
  const [index, setIndex] = useOwnedState(saveStepOnClose || modal.visible, 0);
  const step = steps[index];
  if (!step) {
    return null;
  }

  const operations: StepOperations = {
    goToNextStep: () => setIndex(current => Math.min(current + 1, steps.length - 1)),
    goToPrevStep: () => setIndex(current => Math.max(current - 1, 0)),
    goToStep: setIndex,
  };
  const { content, actionsConfig, ...ownModal } = step;

  return (
    <ZudModal
      {...ownModal}
      actionsConfig={actionsConfig?.(operations)}
      {...modal}
      minHeight={height}
      maxHeight={height}
      bodyKey={index}
    >
      {content(operations)}
    </ZudModal>
  );
}
