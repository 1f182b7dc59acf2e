import { useFormContext } from 'react-hook-form';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { MemberLookupFormLayout } from '@/features/legacy-migration/member-lookup/MemberLookupFormLayout';
import { useMigrationDynamicText } from '@/features/legacy-migration/member-lookup/useMigrationDynamicText';
import type { MemberLookupFormValues } from '@/features/legacy-migration/search/useMigrateMemberLookupForm';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import {
  EmptyViewPlaceholder,
  withForm,
  ZudContainer,
  ZudFooter,
  ZudKeyboardAwareScrollContainer,
  ZudTabletSpacingContainer,
  ZudWideFormSubmitButton,
} from '@/ui';
import { MSContentContainerWithBackground } from './MSContentContainer';
import { MSHeaderText, MSSubHeaderText } from './msTexts';
import { useLeadFromLookup } from './useLeadFromLookup';
import { type KnownPlate, useMigrationLookupOptions } from './useMigrationLookupOptions';
import { useMigrationPopup } from './useMigrationPopup';

/** Looks for the customer's plan in the earlier point-of-sale system. */
export const MigrationMembershipLookupForm = withForm({ shouldUnregister: true }, MigrationMembershipLookupContent);

function MigrationMembershipLookupContent() {
  const { lookupOptions, hasSeveral } = useMigrationLookupOptions(useMigrationRouteParams<KnownPlate>());
  const texts = useMigrationDynamicText();
  const { setValue } = useFormContext();
  const { findMigratedPlanData, searchingForMigratedPlan } = useMigrationContext();
  const { loading } = useLeadFromLookup();
  useMigrationPopup();
  const isSearching = loading || searchingForMigratedPlan;

  if (!lookupOptions.length) {
    return <EmptyViewPlaceholder brandImage="Generic" message="Please contact us about your plan." />;
  }

  return (
    <ZudContainer flex={1} backgroundColor="white">
      <ZudContainer flex={1}>
        <ZudKeyboardAwareScrollContainer>
          <MSContentContainerWithBackground>
            <MSHeaderText text={texts.POS_MIGRATION_LOOKUP_MEMBERSHIP_HEADER} />
            <MSSubHeaderText
              text={
                hasSeveral
                  ? texts.POS_MIGRATION_LOOKUP_MEMBERSHIP_SUB_HEADER_MULTI
                  : texts.POS_MIGRATION_LOOKUP_MEMBERSHIP_SUB_HEADER_SINGLE
              }
            />
          </MSContentContainerWithBackground>
          <ZudTabletSpacingContainer padding={4}>
            <MemberLookupFormLayout lookupOptions={lookupOptions} onChange={setValue} />
          </ZudTabletSpacingContainer>
        </ZudKeyboardAwareScrollContainer>
      </ZudContainer>
      <ZudFooter>
        <ZudContainer fullWidth>
          <ZudTabletSpacingContainer>
            <ZudWideFormSubmitButton<MemberLookupFormValues>
              label="Search"
              checkIsDirty={false}
              loading={isSearching}
              disabled={isSearching}
              submitFormAction={values => void findMigratedPlanData(values)}
            />
          </ZudTabletSpacingContainer>
        </ZudContainer>
      </ZudFooter>
    </ZudContainer>
  );
}
