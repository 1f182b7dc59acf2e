import type { PropsWithChildren } from 'react';

export type CardReaderRootProps = PropsWithChildren<{
  /** Asked whenever a reader is to be connected. */
  getConnectionToken: () => Promise<string>;
}>;
