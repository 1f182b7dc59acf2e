import { useWatch } from 'react-hook-form';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useOnChange } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { MemberLookupFormLayout } from '@/features/legacy-migration/member-lookup/MemberLookupFormLayout';
import type { FoundPosPlan } from '@/features/legacy-migration/PosPlan';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import {
  type MemberLookupFormValues,
  useMigrateMemberLookupForm,
} from '@/features/legacy-migration/search/useMigrateMemberLookupForm';
import { useWatchSearchingForPlanInternal } from '@/features/legacy-migration/search/useWatchSearchingForPlanInternal';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useIsFocusedEffect, withForm, ZudTabletSpacingContainer, ZudWideFormSubmitButton } from '@/ui';
import { MigratePlanUserInfoResults } from './lookup/MigratePlanUserInfoResults';
import { useMemberLookupOptions } from './lookup/useMemberLookupOptions';

/** Looks for the customer's plan in the operator's earlier point-of-sale system. */
export const AttendantWizardMigrateMemberLookupScreen = withForm({ shouldUnregister: true }, () => {
  const known = useMigrationRouteParams<SearchedPlanParams>();
  const options = useMemberLookupOptions(known);
  const { setValue } = useMigrateMemberLookupForm();
  const type = useWatch<MemberLookupFormValues, 'type'>({ name: 'type' });
  const { setMigratedPlanData } = useMigrationContext();
  const { mergeCustomerInfo } = useAttendantWizardContext();
  const { goToMigrateMemberFound } = useAttendantWizardNavHelpers();
  useSearchForCar(known);
  useTakeOverScan(known);

  const select = (found: FoundPosPlan) => {
    setMigratedPlanData(found);
    if (found.customer?.email) mergeCustomerInfo({ email: found.customer.email });
    goToMigrateMemberFound({ posPlanId: found.plan.pos_plan_id });
  };
  const isByPerson = type === EMemberLookupType.UserInfo;

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMigratingMemberLookupHeader}
      subheaderKey={EConfigurableText.AmWizardMigratingMemberLookupSubHeader}
      footerContent={!isByPerson && <SearchButton />}
    >
      <ZudTabletSpacingContainer flex={1} padding={4} gap={4}>
        <MemberLookupFormLayout
          lookupOptions={options}
          defaultTab={EMemberLookupType.UserInfo}
          onChange={(name, value) => setValue(name as keyof MemberLookupFormValues, value as never)}
        />
        {isByPerson && <MigratePlanUserInfoResults onSelectPlan={select} />}
      </ZudTabletSpacingContainer>
    </AttendantWizardLayout>
  );
});

function SearchButton() {
  const text = useConfigurableText();
  const { findMigratedPlanData, searchingForMigratedPlan } = useMigrationContext();
  return (
    <ZudWideFormSubmitButton<MemberLookupFormValues>
      label={text(EConfigurableText.AmWizardMigratingMemberLookupSearchButton, 'Search')}
      checkIsDirty={false}
      loading={searchingForMigratedPlan}
      disabled={searchingForMigratedPlan}
      submitFormAction={values => void findMigratedPlanData(values)}
    />
  );
}

/** Leads on from a search. That of the car from which staff have come begins by itself. */
function useSearchForCar({ licensePlateNumberValue, licensePlateStateValue }: SearchedPlanParams) {
  const { handleSubmit } = useMigrateMemberLookupForm();
  const { findMigratedPlanData } = useMigrationContext();
  const { currentLocation } = useLocationContext();
  const { goToMigrateMemberFound, goToMigrateMemberLiveLookupConfirmUserInfo } = useAttendantWizardNavHelpers();

  useOnChange(() => {
    if (!licensePlateNumberValue || !licensePlateStateValue) return;
    const search = () =>
      void findMigratedPlanData({
        type: EMemberLookupType.LicensePlate,
        licensePlateNumber: licensePlateNumberValue,
        licensePlateState: licensePlateStateValue,
        locationId: currentLocation?.external_id__c,
      });
    return handleSubmit(search)();
  }, []);

  useWatchSearchingForPlanInternal({
    onMembershipFound: posPlanId => goToMigrateMemberFound({ posPlanId }),
    onMembershipNotFound: goToMigrateMemberLiveLookupConfirmUserInfo,
  });
}

/** An input forgets its value while another screen lies over it, also that of the camera which fills it in. */
function useTakeOverScan({ licensePlateNumberValue, rfidValue }: SearchedPlanParams) {
  const { setValue } = useMigrateMemberLookupForm();
  useIsFocusedEffect(() => {
    if (licensePlateNumberValue) setValue('licensePlateNumber', licensePlateNumberValue, { shouldValidate: true });
    if (rfidValue) setValue('rfid', rfidValue, { shouldValidate: true });
  }, [licensePlateNumberValue, rfidValue]);
}
