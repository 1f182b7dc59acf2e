import type { ArcadeGame } from '@/customer/games/ArcadeGame';
import type { SpinnerGameConfiguration } from '@/customer/games/SpinnerGame';

/** What there is to play, and who has played. */
export function createGames() {
  return {
    arcade: [1, 2, 3].map(
      (id): ArcadeGame => ({
        external_id__c: `arcade-${id}`,
        game_url__c: `sandbox://games/arcade/${id}`,
        image_url__c: `sandbox://images/site/${id}.svg`,
      }),
    ),
    plays: [] as { id: number; userId: string; gameId: string | null; duration: number | null }[],
    spinners: createSpinners(),
    spins: [] as SandboxSpin[],
  };
}

export interface SandboxSpin {
  id: number;
  userId: string;
  spinnerId: number;
  /** Missing while the spin waits to be used. */
  played?: number;
}

function createSpinners(): SpinnerGameConfiguration[] {
  return [
    { id: 1, ordinal: 2, image_url: 'sandbox://images/wash/Spin%20for%20a%20wash.svg' },
    { id: 2, ordinal: 1, image_url: 'sandbox://images/wash/Spin%20for%20points.svg' },
    {
      id: 3,
      ordinal: 3,
      image_url: 'sandbox://images/wash/Hilldale%20fair.svg',
      event_only: true,
      event_latitude: 43.0729,
      event_longitude: -89.4536,
      event_radius: 1000,
    },
  ];
}

/** In milliseconds: a wheel gives a free spin every three days. */
export function getTimeToNextSpin(spins: SandboxSpin[], userId: string, spinnerId: number) {
  const last = spins.findLast(spin => spin.userId === userId && spin.spinnerId === spinnerId && spin.played);
  return Math.max(0, (last?.played ?? 0) + 3 * 24 * 60 * 60 * 1000 - Date.now());
}
