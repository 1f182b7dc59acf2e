import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMigrationGlobalContextCustomerApp } from '@/customer/legacy-migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useMigrationNavigation } from '@/customer/routes/stackNavigations';
import { MigrationMembershipFoundContent } from '@/features/legacy-migration/found-plan/MigrationMembershipFoundContent';
import { MigrationLayout } from '@/features/legacy-migration/layout/MigrationLayout';
import { MigrationLayoutFooter } from '@/features/legacy-migration/layout/MigrationLayoutFooter';
import { MigrationLayoutHeader } from '@/features/legacy-migration/layout/MigrationLayoutHeader';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { VehicleFormLicensePlateInputs } from '@/features/vehicle-form/license-plate/VehicleFormLicensePlateInputs';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { useIsFocusedEffect, withForm } from '@/ui';
import { useMigrationConfirmThatsMe } from './useMigrationConfirmThatsMe';

/** Shows the plan that was found to its member, who can correct the plate before they claim it. */
export const MigrationMembershipFoundScreen = withForm(
  { defaultValues: { licensePlateNumber: '', licensePlateState: '', isTempTag: false } },
  withMigrationPosPlan(EMigrationScreens.MembershipFound, MembershipFound),
);

function MembershipFound({ posPlan }: { posPlan: PosPlan }) {
  const text = useConfigurableText();
  const navigation = useMigrationNavigation();
  const { isChargePerVehicleMulti, accountVehicles } = useAccountData();
  const { isMigrationOn } = useMigrationGlobalContextCustomerApp();
  const { confirmThatsMe, loading } = useMigrationConfirmThatsMe();
  const { isValid, ...plate } = usePlate(posPlan);
  const { licensePlateNumber, licensePlateState, isTempTag } = plate;
  const isComplete = isValid && Boolean(licensePlateNumber && licensePlateState);

  const editPlate = useVehicleFormBottomSheet(
    <VehicleFormLicensePlateInputs
      isChargePerVehicle={isChargePerVehicleMulti}
      accountVehicles={accountVehicles}
      licensePlateNumberName="licensePlateNumber"
      licensePlateStateName="licensePlateState"
      isTempTagName="isTempTag"
      licensePlateNumberFormValue={licensePlateNumber}
      licensePlateStateFormValue={licensePlateState}
      isTempTagFormValue={isTempTag}
    />,
  );

  return (
    <MigrationLayout
      content={
        <>
          <MigrationLayoutHeader
            header={text(EConfigurableText.PosMigrationConfirmAccountHeader, 'Is this your account?')}
            subheader={text(
              EConfigurableText.PosMigrationConfirmAccountSubheader,
              'Please confirm that the account data shown below is correct.',
            )}
          />
          <MigrationMembershipFoundContent
            posPlan={posPlan}
            isChargePerVehicleMulti={isChargePerVehicleMulti}
            accountVehicles={accountVehicles}
            licensePlateNumber={licensePlateNumber}
            licensePlateState={licensePlateState}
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

/** The plate as the form around holds it. Whoever comes back to the screen finds that of the plan again. */
function usePlate({ license_plate_number, license_plate_state }: PosPlan) {
  const { control, setValue } = useFormContext<PlateForm>();
  const { isValid } = useFormState({ control });
  const [licensePlateNumber, licensePlateState, isTempTag] = useWatch({
    control,
    name: ['licensePlateNumber', 'licensePlateState', 'isTempTag'],
  });

  useIsFocusedEffect(() => {
    setValue('licensePlateNumber', license_plate_number ?? '');
    setValue('licensePlateState', license_plate_state ?? '');
  });

  return { licensePlateNumber, licensePlateState, isTempTag, isValid };
}

interface PlateForm {
  licensePlateNumber: string;
  licensePlateState: string;
  isTempTag: boolean;
}
