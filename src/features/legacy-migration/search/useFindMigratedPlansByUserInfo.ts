import { EEndpointType } from '@/common';
import { useApi, useDebouncedEffect, useFetchData } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import type { FoundPosPlan } from '@/features/legacy-migration/PosPlan';
import { useMigrateMemberLookupForm } from './useMigrateMemberLookupForm';

export const FIND_PLANS_BY_USER_INFO_MIN_SEARCH_CHARACTERS = 3;

interface FoundPlans {
  plans: FoundPosPlan[];
  /** Whether the server has cut the list. */
  hasMoreResults: boolean;
}

/** Looks for plans by the name, the e-mail address or the phone number in the form of the lookup, as it is typed. */
export function useFindMigratedPlansByUserInfo() {
  const { post } = useApi(EEndpointType.User, 'pos-migration');
  const { getValues, watch } = useMigrateMemberLookupForm();
  const userInfo = watch('userInfo');

  const search = async () => {
    const { type, userInfo: wanted } = getValues();
    if (type !== EMemberLookupType.UserInfo || !hasMinCharacters(wanted)) return null;
    const found = await post<FoundPlans | undefined>('find-plans-by-user-info', { userInfo: wanted });
    return found ?? { plans: [], hasMoreResults: false };
  };
  const { data, loading, retry } = useFetchData(search, { handleInitialDataLoad: false });
  useDebouncedEffect(() => retry(), [userInfo]);

  return {
    loading,
    plans: data?.plans,
    hasMinCharacters: hasMinCharacters(userInfo),
    hasMoreResults: data?.hasMoreResults ?? false,
  };
}

function hasMinCharacters(text?: string | null) {
  return (text ?? '').length >= FIND_PLANS_BY_USER_INFO_MIN_SEARCH_CHARACTERS;
}
