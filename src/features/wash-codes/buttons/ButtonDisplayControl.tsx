import type { ReactElement } from 'react';
import { useImpersonationModeHelpers } from '@/core';
import { CodeButtons } from './CodeButtons';
import { GuestCodeButtons } from './GuestCodeButtons';

export interface CodeButtonsProps {
  /** Runs the completion of the wash, at the lane once its ticket is printed. */
  onPrint?: (complete: () => unknown) => unknown;
  /** While that goes on. */
  isSubmitting?: boolean;
  /** The choice of a printer, above the button that completes the wash. */
  printerMenu?: ReactElement;
}

type ButtonDisplayControlProps = CodeButtonsProps & {
  /** Takes the place of the completion at a site that sees by itself which vehicle comes next. */
  onGuestWashCompleted?: () => unknown;
  /** Opens the customer's rewards card. */
  rewardsCardButton?: ReactElement;
};

/** What one can do with a code: as a customer or for one, or for a guest at the lane. */
export function ButtonDisplayControl({ onGuestWashCompleted, rewardsCardButton, ...props }: ButtonDisplayControlProps) {
  const { isGuestMode } = useImpersonationModeHelpers();
  return isGuestMode ? (
    <GuestCodeButtons {...props} onWashCompleted={onGuestWashCompleted} />
  ) : (
    <CodeButtons {...props} rewardsCardButton={rewardsCardButton} />
  );
}
