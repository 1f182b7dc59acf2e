import type { CardReaderRootProps } from './CardReaderRootProps';

export type { CardReaderRootProps } from './CardReaderRootProps';

export function CardReaderRoot({ children }: CardReaderRootProps) {
  return children;
}
