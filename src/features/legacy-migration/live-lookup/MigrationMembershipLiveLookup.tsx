import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { type MobileUser, useOnChange } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { isPlanFound, type PosPlanId } from '@/features/legacy-migration/PosPlan';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { MigrateMemberLiveLookupAccountSearchStatusModal } from './MigrateMemberLiveLookupAccountSearchStatusModal';
import { MigrateMemberLiveLookupConfirmUserInfo } from './MigrateMemberLiveLookupConfirmUserInfo';
import { useMigrateMemberLiveLookup } from './useMigrateMemberLiveLookup';
import {
  type LiveLookupType,
  useMigrationMembershipLiveLookupDynamicText,
} from './useMigrationMembershipLiveLookupDynamicText';

interface MigrationMembershipLiveLookupProps extends SearchedPlanParams {
  lookupType: LiveLookupType;
  /** The site whose system is searched. */
  locationId?: string;
  /** The connection to that system. Sites without one can't be searched. */
  legacyPosIntegrationId?: number | null;
  /** Whether the customer has migrated is not known yet. What was found waits for that. */
  isUserMigratedLoading: boolean;
  onSuccess?: (posPlanId: PosPlanId) => void;
  /** The customer, when they search for themselves. */
  currentUser?: MobileUser;
}

/**
 * Looks in the earlier system of a site itself for a membership that the platform doesn't know. When it isn't there
 * either, support is told.
 */
export function MigrationMembershipLiveLookup({
  lookupType,
  licensePlateNumberValue,
  licensePlateStateValue,
  rfidValue,
  locationId,
  legacyPosIntegrationId,
  isUserMigratedLoading,
  onSuccess,
  currentUser,
}: MigrationMembershipLiveLookupProps) {
  const context = useMigrationContext();
  const navigation = useNavigation();
  const lookup = useMigrateMemberLiveLookup();
  const { tryAgainButtonLabel, ...texts } = useMigrationMembershipLiveLookupDynamicText(lookupType);
  const isAwaited = useRef(false);

  useOnChange(context.clearMigratedPlanDataExternal, []);

  const search = () => {
    isAwaited.current = true;
    lookup.showSearchingForAccountView();
    lookup.setShowSearchFindAccountModal(true);
    const wanted = licensePlateNumberValue
      ? {
          type: EMemberLookupType.LicensePlate,
          licensePlateNumber: licensePlateNumberValue,
          licensePlateState: licensePlateStateValue,
        }
      : { type: EMemberLookupType.AccountNumber, rfid: rfidValue };
    const userId = lookupType === 'user' ? currentUser?.external_id__c : undefined;
    context.findMigratedPlanDataExternal({ ...wanted, locationId, userId });
  };

  const { migratedPlanDataExternal: found, searchingForMigratedPlanExternal: isSearching } = context;
  useOnChange(() => {
    if (isSearching || isUserMigratedLoading || !isAwaited.current) return;
    isAwaited.current = false;
    if (found && !isPlanFound(found)) {
      lookup.showAccountNotFoundView();
      return;
    }
    // Without an answer the failure is shown by now, and the search can be started again.
    lookup.setShowSearchFindAccountModal(false);
    if (found) onSuccess?.(found.plan.pos_plan_id);
  }, [isSearching, isUserMigratedLoading]);

  return (
    <>
      <MigrateMemberLiveLookupConfirmUserInfo
        label={licensePlateNumberValue ? 'License Plate Number' : 'RFID Number'}
        licensePlateNumberValue={licensePlateNumberValue}
        licensePlateStateValue={licensePlateStateValue}
        rfidValue={rfidValue}
        onPressInfoIsCorrect={search}
        onGoBack={navigation.goBack}
        tryAgainButtonLabel={tryAgainButtonLabel}
        preventInfoIsCorrectOption={!legacyPosIntegrationId}
      />
      <MigrateMemberLiveLookupAccountSearchStatusModal
        {...texts}
        visible={lookup.showSearchFindAccountModal}
        setVisible={lookup.setShowSearchFindAccountModal}
        accountSearchStatus={lookup.accountSearchStatus}
        notifySupportLoading={lookup.notifySupportLoading}
        onPressNotifySupport={lookup.showNotifySupportCustomerDetailsView}
        onPressNotifySupportCustomerDetailsView={customer =>
          lookup.onPressNotifySupportCustomerDetailsView(
            customer,
            locationId,
            licensePlateStateValue,
            licensePlateNumberValue,
            rfidValue,
          )
        }
        onDismissOnFinalPage={context.onExit ?? lookup.onExit}
      />
    </>
  );
}
