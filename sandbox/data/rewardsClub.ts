import { EIntegrationKeys } from '@/common';
import type { KrsActivityEntry, KrsClub } from '@/customer/rewards-club/useKrsEndpoints';
import type { SandboxData } from './createData';
import { inDays } from './inDays';
import { nextId } from './nextId';

export interface SandboxRewardsCard {
  cardNumber: string;
  pin: string;
  phone: string | null;
  /** Who has connected the card to the app. */
  userId: string | null;
  balance: number;
  activity: KrsActivityEntry[];
  clubs: KrsClub[];
}

/** A card that Marcus Ember has had since before there was an app. */
export const SAMPLE_REWARDS_CARD = { cardNumber: '6010880012345678', pin: '4711' };

export function createRewardsCards(): SandboxRewardsCard[] {
  const club = (id: number, currentPunches: number, numberToGet: number, progressMsg: string) => ({
    id,
    currentPunches,
    numberToGet,
    progressMsg,
    clubImageUrl: null,
  });
  return [
    {
      ...SAMPLE_REWARDS_CARD,
      phone: '6085550122',
      userId: null,
      balance: 1850,
      activity: [
        { type: 'redeemed', name: 'Monona Fuel & Deli', date: inDays(-28), points: 1500 },
        { type: 'issued', name: 'Fitchburg Fuel', date: inDays(-40), points: '350' },
      ],
      clubs: [
        club(1, 3, 10, 'Buy %d more coffees and the next one is free'),
        club(2, 4, 8, 'Buy %d more sandwiches and the next one is free'),
      ],
    },
  ];
}

/** The sample tenant has no rewards club of its own accord: its bar would stand above all tabs. */
export function openRewardsClub({ integrations, branding: { menuOptions } }: SandboxData) {
  integrations.push({ id: nextId(integrations), key: EIntegrationKeys.KRS, strategy: null, active: true });
  const [anyOption] = menuOptions;
  if (!anyOption) throw new Error('The sample menu is empty.');
  menuOptions.push({
    ...anyOption,
    id: nextId(menuOptions),
    name: 'KrsRewardsMore',
    display_name__c: 'Fuel Rewards',
    icon__c: 'star-outline',
    ordinal__c: menuOptions.length + 1,
    is_bottom_tab__c: false,
  });
}
