import { type PropsWithChildren, useState } from 'react';
import { EEndpointType } from '@/common';
import { environment, useApi, useBrandingContext, useFetchDataByKey, useTenant } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { ArcadeGame } from './ArcadeGame';
import { GamesContextProvider } from './GamesContext';
import type { SpinnerGame } from './SpinnerGame';
import { hasFreeSpin, isInReach, sortSpinnerGames } from './spinnerGames';

export function GamesProvider({ children }: PropsWithChildren) {
  // The tab tells how many free spins there are.
  const hasTab = useBrandingContext().bottomTabMenuOptions.some(({ name }) => name === 'Games');
  const [isAsked, setIsAsked] = useState(false);
  const arcade = useFetchArcadeGames(isAsked);
  const spinner = useFetchSpinnerGames(isAsked || hasTab);
  const buildUrl = useBuildSpinnerUrl();

  const load = () => setIsAsked(true);
  const fetchSpinnerGames = async () => {
    load();
    await spinner.retry();
  };

  return (
    <GamesContextProvider
      value={{
        load,
        areGamesMissing: [arcade, spinner].some(({ data, isError }) => isError && !data),
        fetchAllGames: async () => {
          await Promise.all([arcade.retry(), fetchSpinnerGames()]);
        },
        arcadeGames: arcade.data ?? undefined,
        spinnerGames: spinner.data?.games,
        freeSpinCount: spinner.data?.games.filter(hasFreeSpin).length ?? 0,
        fetchSpinnerGames,
        buildSpinnerUrl: configurationId => {
          const gameId = spinner.data?.gameIds.get(configurationId);
          return gameId ? buildUrl(gameId) : undefined;
        },
      }}
    >
      {children}
    </GamesContextProvider>
  );
}

function useFetchArcadeGames(isWanted: boolean) {
  const { get } = useApi(EEndpointType.User, 'arcades');
  // Everybody has the same games.
  return useFetchDataByKey(isWanted ? 'all' : undefined, () => get<ArcadeGame[]>('get'), { followsAccount: false });
}

function useFetchSpinnerGames(isWanted: boolean) {
  const { get } = useApi(EEndpointType.User, 'spinner-game-execution');
  const { userLocation, loadingUserLocation } = useLocationContext();
  const userId = useUserContext().currentMobileUser.external_id__c;
  // Some games are only for those who are at an event.
  const isPositionSettled = userLocation !== undefined || !loadingUserLocation;

  return useFetchDataByKey(
    isWanted && isPositionSettled ? userId : undefined,
    async () => {
      const states = await get<SpinnerGame[]>('get-game-states');
      const games = states.filter(game => isInReach(game, userLocation));
      const gameIds = new Map(
        await Promise.all(
          games.filter(hasFreeSpin).map(async ({ configuration: { id } }) => {
            const { gameId } = await get<{ gameId?: string | number }>(`get-game/${id}`);
            return [id, gameId] as const;
          }),
        ),
      );
      return { games: sortSpinnerGames(games, ({ configuration }) => !!gameIds.get(configuration.id)), gameIds };
    },
    { followsAccount: false },
  );
}

/** The page learns from its address alone who plays. */
function useBuildSpinnerUrl() {
  const { tenantKey } = useTenant();
  const { currentMobileUser } = useUserContext();
  const { account } = useAccountData();

  return (gameId: string | number) =>
    [
      environment.spinnerGame.url,
      'spinner-game',
      tenantKey,
      currentMobileUser.external_id__c,
      gameId,
      account.external_id__c,
    ].join('/');
}
