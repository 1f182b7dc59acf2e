import { namesake } from '@/common/lists/namesake';

/** Where a wash in the customer's wash wallet came from. */
export enum EStoredWashSource {
  PrepaidWash = 'PrepaidWash',
  LoyaltyReward = 'LoyaltyReward',
  AddOn = 'AddOn',
  Unknown = 'Unknown',
}

export enum EStoredWashSourceId {
  PrepaidWash = 1,
  LoyaltyReward = 2,
  AddOn = 3,
  Unknown = 4,
}

export const mapStoredWashSourceIdToStoredWashSource = (id: unknown) => namesake(EStoredWashSourceId, MAPPED, id);

export const mapStoredWashSourceToStoredWashSourceId = (source: unknown) =>
  namesake(MAPPED, EStoredWashSourceId, source);

/** Add-ons and unknown sources are not looked up. */
const MAPPED = {
  PrepaidWash: EStoredWashSource.PrepaidWash,
  LoyaltyReward: EStoredWashSource.LoyaltyReward,
} as const;
