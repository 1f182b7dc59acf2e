import type { ReactNode } from 'react';

/** A fact about the membership, or something that can be done with it. */
export interface ManageMembershipOption {
  id: number;
  label: string;
  rightContent?: ReactNode;
  action?: () => void;
  disabled?: boolean;
  /** Only active ones are shown. */
  active: boolean;
}
