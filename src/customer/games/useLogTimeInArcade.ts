import { useEffect, useEffectEvent, useRef } from 'react';
import { EEndpointType, getSecondsBetweenDates } from '@/common';
import { DevLogger, useApi, useConfiguration, useOnChange } from '@/core';
import { useGames } from './GamesContext';

/** Tells the server how long the game on the page is played. Time in the background doesn't count. */
export function useLogTimeInArcade(url?: string) {
  const { post } = useApi(EEndpointType.User, 'mobile-app-activity');
  const { arcadeGames } = useGames();
  const { currentState } = useConfiguration().app;
  const running = useRef<Play>(undefined);

  const log = (play: object) =>
    post<PlayRecord | undefined>('log-user-game-time', play)
      // Reported. The game goes on without a record.
      .catch(() => undefined);

  const startArcadeTime = () => {
    if (running.current) return;
    const game = arcadeGames?.findLast(({ game_url__c }) => game_url__c === url);
    if (!game) DevLogger.warn('No game matches game url');
    running.current = { start: new Date(), record: log({ arcade_game__r__external_id__c: game?.external_id__c }) };
  };

  const stopArcadeTime = useEffectEvent(() => {
    const play = running.current;
    running.current = undefined;
    if (play) close(play, log);
  });

  useOnChange(() => {
    if (currentState === 'active') startArcadeTime();
    if (currentState === 'background') stopArcadeTime();
  }, [currentState]);
  useEffect(() => () => stopArcadeTime(), []);
}

interface Play {
  start: Date;
  record: Promise<PlayRecord | undefined>;
}

interface PlayRecord {
  id?: number;
}

async function close({ start, record }: Play, log: (play: object) => Promise<unknown>) {
  const duration__c = getSecondsBetweenDates(new Date(), start);
  const id = (await record)?.id;
  if (id) await log({ id, duration__c });
  else DevLogger.warn('Calling stop arcade game with no mobile user arcade game id');
}
