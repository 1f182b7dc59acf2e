import type { PaymentsRootProps } from './PaymentsRootProps';

export type { PaymentsRootProps } from './PaymentsRootProps';

export function PaymentsRoot({ children }: PaymentsRootProps) {
  return children;
}
