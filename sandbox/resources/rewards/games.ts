import { nextId } from '@sandbox/data/nextId';
import { getTimeToNextSpin } from '@sandbox/games/games';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { get, post, type Resource } from '@sandbox/resources/Resource';

export const games: Resource = [
  get('user/arcades/get', ({ data }) => data.games.arcade),

  post(
    'user/mobile-app-activity/log-user-game-time',
    { 'arcade_game__r__external_id__c?': 'text', 'id?': 'number', 'duration__c?': 'number' },
    ({ data: { games }, user, body }) => {
      if (body.id == null) {
        const gameId = body.arcade_game__r__external_id__c ?? null;
        const play = { id: nextId(games.plays), userId: user.external_id__c, gameId, duration: null };
        games.plays.push(play);
        return { id: play.id };
      }
      const play = games.plays.find(({ id, userId }) => id === body.id && userId === user.external_id__c);
      found(play, 'NOT_FOUND', 'Nobody plays that.').duration = body.duration__c ?? null;
    },
  ),

  get('user/spinner-game-execution/get-game-states', ({ data: { games }, user }) =>
    games.spinners.map(configuration => ({
      configuration,
      timeToNextSpin: getTimeToNextSpin(games.spins, user.external_id__c, configuration.id),
    })),
  ),

  get('user/spinner-game-execution/get-game/:id', ({ data: { games }, user, params }) => {
    const userId = user.external_id__c;
    const { id } = found(
      games.spinners.find(spinner => String(spinner.id) === params.id),
      'NOT_FOUND',
      'There is no such wheel.',
    );
    if (getTimeToNextSpin(games.spins, userId, id)) throw new Refusal('BAD_REQUEST', 'There is no free spin yet.');

    const waiting = games.spins.find(spin => spin.userId === userId && spin.spinnerId === id && !spin.played);
    if (waiting) return { gameId: waiting.id };
    const spin = { id: nextId(games.spins), userId, spinnerId: id };
    games.spins.push(spin);
    return { gameId: spin.id };
  }),
];
