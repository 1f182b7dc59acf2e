import { useBrandingContext } from '@/core';

interface AccountSharingViewer {
  /** Holds the account and has a membership on it. */
  isActivePrimaryMember: boolean;
  isFleet: boolean;
  isFleetPayPerWash: boolean;
}

/** Whether the way to the linked accounts is offered beside the membership. */
export function useIsAccountSharingVisibleGlobal({
  isActivePrimaryMember,
  isFleet,
  isFleetPayPerWash,
}: AccountSharingViewer) {
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const isInMenu = [...bottomTabMenuOptions, ...moreMenuOptions].some(({ name }) => name === 'LinkedAccounts');
  return isInMenu && isActivePrimaryMember && !isFleet && !isFleetPayPerWash;
}
