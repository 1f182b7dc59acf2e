import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import type { AdditionalPosPlan, PosPlanId, PosPlanLookupRequest } from '@/features/legacy-migration/PosPlan';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useOneAtATime, ZudButton, ZudCard, ZudContainer, ZudDivider, ZudLabelValue, ZudText } from '@/ui';

interface AdditionalPlansListProps {
  additionalPlansImported: AdditionalPosPlan[];
  /** Runs once the plan was looked up, whatever came of it. */
  navToNextScreen: (posPlanId: PosPlanId) => void;
}

/** The other plans that a member holds in the earlier system, to be brought along one by one. */
export function MigrationAdditionalPlansList({ additionalPlansImported, navToNextScreen }: AdditionalPlansListProps) {
  const { findMigratedPlanData } = useMigrationContext();
  const { currentLocation } = useLocationContext();
  const { isBusy, run } = useOneAtATime();

  const migrate = (plan: AdditionalPosPlan) =>
    run(async () => {
      await findMigratedPlanData(createRequest(plan, currentLocation?.external_id__c));
      navToNextScreen(plan.pos_plan_id);
    });

  if (isBusy) {
    return (
      <ZudContainer flex={1} alignItems="center" justifyContent="center" gap={4} padding={6}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" />
        <ZudText.BodyMd color="text">Finding plan details...</ZudText.BodyMd>
      </ZudContainer>
    );
  }
  return (
    <ZudContainer fullWidth gap={4}>
      {additionalPlansImported.map(plan => (
        <PlanCard key={plan.pos_plan_id} plan={plan} onPress={() => migrate(plan)} />
      ))}
    </ZudContainer>
  );
}

function PlanCard({ plan, onPress }: { plan: AdditionalPosPlan; onPress: () => void }) {
  const text = useConfigurableText();
  const { rfid, license_plate_state, license_plate_number } = plan;

  return (
    <ZudCard>
      <ZudContainer padding={4} gap={4}>
        <ZudLabelValue label={text(EConfigurableText.PosMigrationRfidName, 'RFID Number')} value={rfid || 'Unknown'} />
        <ZudLabelValue
          label="License Plate"
          value={`${license_plate_state ?? ''} ${license_plate_number || 'Unknown'}`}
        />
      </ZudContainer>
      <ZudDivider />
      <ZudButton buttonType="text" colorType="primary" fullWidth label="Migrate Plan" onPress={onPress} />
    </ZudCard>
  );
}

function createRequest(plan: AdditionalPosPlan, locationId = ''): PosPlanLookupRequest {
  if (plan.rfid) return { type: EMemberLookupType.AccountNumber, rfid: plan.rfid, locationId };
  return {
    type: EMemberLookupType.LicensePlate,
    licensePlateNumber: plan.license_plate_number ?? '',
    licensePlateState: plan.license_plate_state,
    locationId,
  };
}
