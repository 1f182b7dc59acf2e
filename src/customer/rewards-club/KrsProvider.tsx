import type { PropsWithChildren } from 'react';
import { KrsContextProvider } from './KrsContext';
import { useRewardsCard } from './useRewardsCard';

export function KrsProvider({ children }: PropsWithChildren) {
  return <KrsContextProvider value={useRewardsCard()}>{children}</KrsContextProvider>;
}
