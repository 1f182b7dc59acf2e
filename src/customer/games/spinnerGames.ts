import { getPreciseDistance } from 'geolib';
import type { SpinnerGame } from './SpinnerGame';

interface Position {
  coords: { latitude: number; longitude: number };
}

export function hasFreeSpin({ timeToNextSpin }: SpinnerGame) {
  return timeToNextSpin === 0;
}

/** Whether the customer is where the game is played. Without a known position they are at no event. */
export function isInReach({ configuration }: SpinnerGame, position?: Position) {
  const { event_only, event_latitude: latitude, event_longitude: longitude, event_radius } = configuration;
  if (!event_only) return true;
  if (!position || !latitude || !longitude || !event_radius) return false;
  return getPreciseDistance(position.coords, { latitude, longitude }) <= event_radius;
}

/** Games that can be played come first, in the tenant's order; the others stay in that of the server. */
export function sortSpinnerGames(games: readonly SpinnerGame[], isPlayable: (game: SpinnerGame) => boolean) {
  const getPlace = (game: SpinnerGame) => (isPlayable(game) ? game.configuration.ordinal : Number.MAX_VALUE);
  return [...games].sort((one, other) => getPlace(one) - getPlace(other));
}

/** Begun days count. */
export function convertMilisecondsToDays(milliseconds: number) {
  return Math.ceil(milliseconds / 86_400_000);
}
