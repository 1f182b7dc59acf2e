import { initializeContext } from '@/core';
import type { ArcadeGame } from './ArcadeGame';
import type { SpinnerGame } from './SpinnerGame';

export interface GamesContextValue {
  /** Has the games loaded, unless they are. Most customers never look at them. */
  load: () => void;
  /** Whether there is something that couldn't be loaded. */
  areGamesMissing: boolean;
  /** Never fails. What is there stays. */
  fetchAllGames: () => Promise<void>;

  arcadeGames?: ArcadeGame[];

  /** Games that can be played come first. */
  spinnerGames?: SpinnerGame[];
  freeSpinCount: number;
  /** Never fails. */
  fetchSpinnerGames: () => Promise<void>;
  /** The page of a game that has a free spin. */
  buildSpinnerUrl: (configurationId: number) => string | undefined;
}

export const [GamesContext, useGames, GamesContextProvider] = initializeContext<GamesContextValue>('Games');
