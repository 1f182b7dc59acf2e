import { calculateHasJoined, EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useMigrationNavigation } from '@/customer/routes/stackNavigations';
import { MigrationMembershipFoundContent } from '@/features/legacy-migration/found-plan/MigrationMembershipFoundContent';
import { NO_PLATE, usePlateOfPlan } from '@/features/legacy-migration/found-plan/usePlateOfPlan';
import { MigrationLayout } from '@/features/legacy-migration/layout/MigrationLayout';
import { MigrationLayoutFooter } from '@/features/legacy-migration/layout/MigrationLayoutFooter';
import { MigrationLayoutHeader } from '@/features/legacy-migration/layout/MigrationLayoutHeader';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { withForm } from '@/ui';
import { useMigrationConfirmThatsMe } from './useMigrationConfirmThatsMe';

/** Shows the plan that was found to its member, who can correct the plate before they claim it. */
export const MigrationMembershipFoundScreen = withForm(
  { defaultValues: NO_PLATE },
  withMigrationPosPlan(EMigrationScreens.MembershipFound, MembershipFound),
);

function MembershipFound({ posPlan }: { posPlan: PosPlan }) {
  const text = useConfigurableText();
  const navigation = useMigrationNavigation();
  const { isChargePerVehicleMulti, accountVehicles } = useAccountData();
  const { isMigrationOn } = useMigrationGlobalContextCustomerApp();
  const { confirmThatsMe, loading } = useMigrationConfirmThatsMe();
  const { plate, isComplete, editPlate } = usePlateOfPlan(posPlan, {
    isChargePerVehicle: isChargePerVehicleMulti,
    // The plan can be for a car that stands in the garage without one.
    accountVehicles: accountVehicles.filter(({ subscription }) => calculateHasJoined(subscription)),
  });

  return (
    <MigrationLayout
      content={
        <>
          <MigrationLayoutHeader
            header={text(EConfigurableText.PosMigrationConfirmAccountHeader, 'Is this your account?', 'mayBeEmpty')}
            subheader={text(
              EConfigurableText.PosMigrationConfirmAccountSubheader,
              'Please confirm that the account data shown below is correct.',
              'mayBeEmpty',
            )}
          />
          <MigrationMembershipFoundContent
            posPlan={posPlan}
            isChargePerVehicleMulti={isChargePerVehicleMulti}
            accountVehicles={accountVehicles}
            licensePlateNumber={plate.licensePlateNumber}
            licensePlateState={plate.licensePlateState}
            onLicensePlatePress={editPlate}
            allowMigrationWithoutLicensePlate={false}
          />
        </>
      }
      footer={
        <MigrationLayoutFooter
          confirmButton={{
            label: isComplete
              ? text(EConfigurableText.PosMigrationConfirmAccountConfirmButton, "That's Me")
              : text(EConfigurableText.PosMigrationConfirmAccountConfirmButtonErrorState, 'Info Needed'),
            iconLeft: isComplete ? undefined : 'alert-circle',
            disabled: !isComplete || loading,
            loading,
            hide: !isMigrationOn,
            onPress: () => confirmThatsMe(posPlan.pos_plan_id, plate),
          }}
          denyButton={{
            label: text(EConfigurableText.PosMigrationConfirmAccountTryAgainButton, 'Try a different search'),
            onPress: navigation.goBack,
          }}
        />
      }
    />
  );
}
