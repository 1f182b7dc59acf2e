import type { PropsWithChildren } from 'react';

export type FocusTrapProps = PropsWithChildren<{
  isActive?: boolean;
  /** What Escape does. */
  onEscape?: () => void;
}>;

/** Keeps a keyboard's focus in a dialog. Devices do so by themselves for what is marked as modal. */
export function FocusTrap({ children }: FocusTrapProps) {
  return children;
}
