import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { formatToPhone, useConfigurableText } from '@/core';
import type { FoundPosPlan } from '@/features/legacy-migration/PosPlan';
import {
  FIND_PLANS_BY_USER_INFO_MIN_SEARCH_CHARACTERS,
  useFindMigratedPlansByUserInfo,
} from '@/features/legacy-migration/search/useFindMigratedPlansByUserInfo';
import { ZudContainer, ZudFlatList, ZudIcon, ZudPressableCard, ZudText } from '@/ui';

interface ResultsProps {
  onSelectPlan: (found: FoundPosPlan) => void;
}

/** The plans of everybody who has the name, e-mail address or phone number in the form around it. */
export function MigratePlanUserInfoResults({ onSelectPlan }: ResultsProps) {
  const { plans, loading, hasMinCharacters, hasMoreResults } = useFindMigratedPlansByUserInfo();
  const rfidLabel = useConfigurableText()(EConfigurableText.PosMigrationRfidName, 'RFID');

  if (!hasMinCharacters) {
    return (
      <Note>{`Enter at least ${FIND_PLANS_BY_USER_INFO_MIN_SEARCH_CHARACTERS} characters to start searching`}</Note>
    );
  }
  if (loading) return <ActivityIndicator accessibilityLabel="Loading" size="large" />;
  if (!plans) return null;
  if (!plans.length) return <Note>No results found</Note>;
  return (
    <ZudContainer flex={1} gap={2}>
      {hasMoreResults && (
        <Note>{`Showing first ${plans.length} results. Enter more details to narrow your search.`}</Note>
      )}
      <ZudFlatList
        data={plans}
        keyExtractor={({ plan }) => String(plan.pos_plan_id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerProps={{ gap: 3, padding: 1 }}
        renderItem={({ item }) => (
          <MigratePlanUserInfoResultsCard plan={item} rfidLabel={rfidLabel} onSelectPlan={onSelectPlan} />
        )}
      />
    </ZudContainer>
  );
}

interface ResultsCardProps extends ResultsProps {
  plan: FoundPosPlan;
  rfidLabel: string;
}

function MigratePlanUserInfoResultsCard({ plan: found, rfidLabel, onSelectPlan }: ResultsCardProps) {
  const { first_name, last_name, email, phone } = found.customer ?? {};
  const { rfid, license_plate_state, license_plate_number } = found.plan;
  const rows = [
    ['Customer', join(first_name, last_name)],
    ['Email', email],
    ['Phone', formatToPhone(phone)],
    [rfidLabel, rfid],
    ['License Plate', license_plate_number && join(license_plate_state, license_plate_number)],
  ].filter((row): row is [string, string] => !!row[1]);

  return (
    <ZudPressableCard padding={4} onPress={() => onSelectPlan(found)}>
      <ZudContainer flex={1} gap={1}>
        {rows.map(([label, value]) => (
          <ZudContainer key={label} flexDirection="row" justifyContent="space-between" gap={2}>
            <ZudText.BodyMd fontWeight="bold" color="text">
              {label}
            </ZudText.BodyMd>
            <ZudContainer flexShrink={1}>
              <ZudText.BodyMd color="text" align="right">
                {value}
              </ZudText.BodyMd>
            </ZudContainer>
          </ZudContainer>
        ))}
      </ZudContainer>
      <ZudContainer justifyContent="center">
        <ZudIcon icon="chevron-right" size="sm" />
      </ZudContainer>
    </ZudPressableCard>
  );
}

const join = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');

function Note({ children }: { children: string }) {
  return (
    <ZudText.BodyMd color="info" align="center">
      {children}
    </ZudText.BodyMd>
  );
}
