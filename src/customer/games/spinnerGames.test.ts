import type { SpinnerGame } from './SpinnerGame';
import { convertMilisecondsToDays, isInReach, sortSpinnerGames } from './spinnerGames';

const HOUR = 60 * 60 * 1000;

test.each([
  [1, 1],
  [24 * HOUR, 1],
  [24 * HOUR + 1, 2],
  [48 * HOUR, 2],
])('%i ms are %i days to wait', (milliseconds, days) => expect(convertMilisecondsToDays(milliseconds)).toBe(days));

const EVENT = { event_only: true, event_latitude: 43, event_longitude: -89, event_radius: 1000 };
const at = (latitude: number) => ({ coords: { latitude, longitude: -89 } });

// A thousandth of a degree of latitude is 111 metres.
test.each<[string, object, { coords: { latitude: number; longitude: number } } | undefined, boolean]>([
  ['no event', {}, undefined, true],
  ['an event nearby', EVENT, at(43.0089), true],
  ['an event that is further away', EVENT, at(43.0091), false],
  ['an event, and no position', EVENT, undefined, false],
  ['an event without a place', { ...EVENT, event_latitude: null }, at(43), false],
])('%s', (_, more, position, expected) => {
  const game = { configuration: { id: 1, ordinal: 1, ...more }, timeToNextSpin: 0 };
  expect(isInReach(game, position)).toBe(expected);
});

test('games with a free spin come first, in their order', () => {
  const games = [
    [1, 1, HOUR],
    [2, 5, 0],
    [3, 0, 2 * HOUR],
    [4, 2, 0],
  ].map(
    ([id = 0, ordinal = 0, timeToNextSpin = 0]): SpinnerGame => ({ configuration: { id, ordinal }, timeToNextSpin }),
  );
  const sorted = sortSpinnerGames(games, ({ timeToNextSpin }) => !timeToNextSpin);
  expect(sorted.map(({ configuration }) => configuration.id)).toEqual([4, 2, 1, 3]);
});
