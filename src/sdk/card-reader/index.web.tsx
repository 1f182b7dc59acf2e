import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import type { CardReaderEvents, CardReaderHandle } from './CardReader';
import type { CardReaderRootProps } from './CardReaderRootProps';
import { StandInReaderPanel } from './StandInReaderPanel';
import { operations, standInReader } from './standInReader';

export type * from './CardReader';
export type { CardReaderRootProps } from './CardReaderRootProps';

export function CardReaderRoot({ getConnectionToken, children }: CardReaderRootProps) {
  const getToken = useEffectEvent(getConnectionToken);
  useEffect(() => standInReader.switchOn(() => getToken()), []);

  return (
    <>
      {children}
      <StandInReaderPanel />
    </>
  );
}

export function useCardReader(events: CardReaderEvents): CardReaderHandle {
  const { isInitialized, connectedReader, discoveredReaders } = useSyncExternalStore(
    standInReader.subscribe,
    standInReader.getState,
  );
  const tell = useEffectEvent((event: (latest: CardReaderEvents) => void) => event(events));
  useEffect(() => standInReader.observe(event => tell(event)), []);

  return { ...operations, isInitialized, connectedReader, discoveredReaders };
}
