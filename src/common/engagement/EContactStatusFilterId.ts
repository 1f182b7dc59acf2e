import { namesake } from '@/common/lists/namesake';

export enum EAudienceFilter {
  AppUserMember = 'App User Member',
  AppUserNonMember = 'App User Non-Member',
  NonAppUser = 'Non App User',
}

/** One value for each combination of audience filters. */
export enum EContactStatusFilterId {
  NonAppUser = 1,
  AllAppUsers = 2,
  AppUserMember = 3,
  AppUserNonMember = 4,
  NonAppUserAndAppUserMember = 5,
  NonAppUserAndAppUserNonMember = 6,
  Everyone = 7,
}

export enum EContactStatusFilterLabel {
  NonAppUser = 'Non App User',
  AllAppUsers = 'All App Users',
  AppUserMember = 'App User Member',
  AppUserNonMember = 'App User Non-Member',
  NonAppUserAndAppUserMember = 'Non App User and App User Member',
  NonAppUserAndAppUserNonMember = 'Non App User and App User Non-Member',
  Everyone = 'Everyone',
}

export const mapContactStatusFilterIdToLabel = (id: unknown) =>
  namesake(EContactStatusFilterId, EContactStatusFilterLabel, id);

/** The one value for these filters. Unknown filters don't count, and no filter at all means everyone. */
export function mapAudienceFiltersToContactStatusFilter(filters: readonly string[]): EContactStatusFilterId {
  const chosen = Object.values(EAudienceFilter).filter(filter => filters.includes(filter));
  const found = [...COMBINATIONS].find(([, combination]) => combination.join() === chosen.join());
  return found?.[0] ?? EContactStatusFilterId.Everyone;
}

export function mapContactStatusFilterToAudienceFilters(id: number): EAudienceFilter[] {
  return [...(COMBINATIONS.get(id) ?? [])];
}

const { AppUserMember, AppUserNonMember, NonAppUser } = EAudienceFilter;

// Each combination in the order of EAudienceFilter.
const COMBINATIONS = new Map([
  [EContactStatusFilterId.NonAppUser, [NonAppUser]],
  [EContactStatusFilterId.AllAppUsers, [AppUserMember, AppUserNonMember]],
  [EContactStatusFilterId.AppUserMember, [AppUserMember]],
  [EContactStatusFilterId.AppUserNonMember, [AppUserNonMember]],
  [EContactStatusFilterId.NonAppUserAndAppUserMember, [AppUserMember, NonAppUser]],
  [EContactStatusFilterId.NonAppUserAndAppUserNonMember, [AppUserNonMember, NonAppUser]],
  [EContactStatusFilterId.Everyone, [AppUserMember, AppUserNonMember, NonAppUser]],
]);
