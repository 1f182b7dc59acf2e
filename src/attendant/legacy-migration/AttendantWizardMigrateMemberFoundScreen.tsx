import { useFormContext, useWatch } from 'react-hook-form';
import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import type { DescribedVehicleParams } from '@/attendant/routes/AttendantWizardParamList';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EAccountApproach, EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { MigrationMembershipFoundContent } from '@/features/legacy-migration/found-plan/MigrationMembershipFoundContent';
import { NO_PLATE, type PlateOfPlan, usePlateOfPlan } from '@/features/legacy-migration/found-plan/usePlateOfPlan';
import { MigrationLayoutFooter } from '@/features/legacy-migration/layout/MigrationLayoutFooter';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import { FormComponent, ZudKeyboardAwareScrollContainer } from '@/ui';
import { CarOfPlan } from './found-plan/CarOfPlan';
import { useClaimPlan } from './found-plan/useClaimPlan';
import { useLinkSessionToPlan } from './found-plan/useLinkSessionToPlan';

/** Shows the earlier plan that was found. The customer says whether it's theirs, and staff complete it. */
export const AttendantWizardMigrateMemberFoundScreen = withMigrationPosPlan<DescribedVehicleParams>(
  'MigrateMemberFound',
  // Another plan may be shown on the same screen.
  ({ posPlan, newVehicle }) => (
    <FormComponent key={posPlan.pos_plan_id} defaultValues={{ ...NO_PLATE, rfidOnlyMigration: false, rfidNumber: '' }}>
      <MemberFound posPlan={posPlan} newVehicle={newVehicle} />
    </FormComponent>
  ),
);

export interface FoundPlanForm extends PlateOfPlan {
  /** The car has no plate, only its tag. */
  rfidOnlyMigration: boolean;
  rfidNumber: string;
}

function MemberFound({ posPlan, newVehicle }: DescribedVehicleParams & { posPlan: PosPlan }) {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const { isMigrationOn } = useMigrationContextAttendantApp();
  const accountVehicles = useUserContextAttendantApp().impersonatedUserZudContext?.accountContext.accountVehicles;
  const { checkoutStatus } = useAttendantWizardContext();
  const { goToMigrateMemberLookup } = useAttendantWizardNavHelpers();
  const { control, setValue } = useFormContext<FoundPlanForm>();
  const [rfidOnlyMigration, rfidNumber] = useWatch({ control, name: ['rfidOnlyMigration', 'rfidNumber'] });

  const isChargePerVehicle = info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti;
  const { plate, isValid, isComplete, editPlate } = usePlateOfPlan(posPlan, {
    isChargePerVehicle,
    accountVehicles,
    allowExistingVehicle: true,
  });
  const rfid = posPlan.rfid || rfidNumber;
  const isReady = rfidOnlyMigration ? isValid && !!rfid : isComplete;

  const claim = useClaimPlan(posPlan, newVehicle);
  const link = useLinkSessionToPlan(posPlan);
  const isBusy = claim.isBusy || link.isBusy;

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMigratingMemberConfirmAccountHeader}
      subheaderKey={EConfigurableText.AmWizardMigratingMemberConfirmAccountSubheader}
    >
      <ZudKeyboardAwareScrollContainer>
        <MigrationMembershipFoundContent
          posPlan={posPlan}
          isChargePerVehicleMulti={isChargePerVehicle}
          accountVehicles={accountVehicles}
          licensePlateNumber={plate.licensePlateNumber}
          licensePlateState={plate.licensePlateState}
          onLicensePlatePress={editPlate}
          allowMigrationWithoutLicensePlate={!!info?.allow_memberships_for_vehicles_without_license_plates}
          onRfidOnlyMigrationChange={isWithoutPlate => setValue('rfidOnlyMigration', isWithoutPlate)}
          rfidNumber={posPlan.rfid}
          onRfidNumberChange={number => setValue('rfidNumber', number)}
        >
          {isMigrationOn && isReady && checkoutStatus === ECheckoutStatus.User && (
            <CarOfPlan plate={plate} newVehicle={newVehicle} />
          )}
        </MigrationMembershipFoundContent>
      </ZudKeyboardAwareScrollContainer>
      <MigrationLayoutFooter
        confirmButton={{
          label: isReady
            ? text(EConfigurableText.AmWizardMigratingMemberFoundConfirmButton, "That's Me")
            : text(EConfigurableText.AmWizardMigratingMemberFoundConfirmButtonErrorState, 'Info Needed'),
          iconLeft: isReady ? undefined : 'alert-circle',
          loading: claim.isBusy,
          disabled: !isReady || isBusy,
          hide: !isMigrationOn,
          onPress: () => claim.run({ ...plate, rfidOnlyMigration, rfidNumber }),
        }}
        denyButton={{
          label: text(EConfigurableText.AmWizardMigratingMemberTryAgainButton, 'Not right? Try a different search'),
          onPress: () => goToMigrateMemberLookup(undefined),
        }}
        linkButton={{
          label: 'Link Session & Get Wash',
          hide: !link.isOffered,
          loading: link.isBusy,
          disabled: isBusy,
          onPress: () => link.run(),
        }}
      />
    </AttendantWizardLayout>
  );
}
