import { useBrandingContext } from '@/core';
import { canBeShared, type SharedAccount } from './getSharingRules';

interface AccountSharingViewer extends Pick<SharedAccount, 'isChargePerVehicleSingle' | 'isChargePerWash'> {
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
  ...account
}: AccountSharingViewer) {
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const isInMenu = [...bottomTabMenuOptions, ...moreMenuOptions].some(({ name }) => name === 'LinkedAccounts');
  return isInMenu && isActivePrimaryMember && !isFleet && !isFleetPayPerWash && canBeShared(account);
}
