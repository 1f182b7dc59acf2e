import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useCloseMigrationWizard } from '@/customer/legacy-migration/useCloseMigrationWizard';
import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { MigrationAdditionalPlansDetectedFooter } from '@/features/legacy-migration/additional-plans/MigrationAdditionalPlansDetectedFooter';
import { MigrationAdditionalPlansList } from '@/features/legacy-migration/additional-plans/MigrationAdditionalPlansList';
import { MigrationLayout } from '@/features/legacy-migration/layout/MigrationLayout';
import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import { MigrationLayoutHeader } from '@/features/legacy-migration/layout/MigrationLayoutHeader';

export function MigrationAdditionalPlansDetected() {
  const { migrationGuardComplete, additionalPlansImported } = useMigrationGlobalContextCustomerApp();
  const { navToScreen } = useMigrationNavigationHelpers();
  const { handleCloseWizard } = useCloseMigrationWizard();
  const text = useConfigurableText();

  return (
    <MigrationLayout
      content={
        <>
          <MigrationLayoutHeader
            header={text(
              EConfigurableText.PosMigrationAdditionalPlansDetectedHeader,
              'We found additional plans associated with your account',
              'mayBeEmpty',
            )}
            subheader={text(
              EConfigurableText.PosMigrationAdditionalPlansDetectedSubheader,
              'Select a plan below to migrate',
              'mayBeEmpty',
            )}
          />
          <MigrationLayoutContent>
            <MigrationAdditionalPlansList
              additionalPlansImported={additionalPlansImported}
              navToNextScreen={posPlanId => navToScreen(EMigrationScreens.MembershipFound, { posPlanId })}
            />
          </MigrationLayoutContent>
        </>
      }
      footer={
        <MigrationAdditionalPlansDetectedFooter
          onSearchAnotherWay={() => navToScreen(EMigrationScreens.MembershipLookup, undefined)}
          onSkip={migrationGuardComplete ? undefined : () => handleCloseWizard(true)}
        />
      }
    />
  );
}
