import { FlatList } from 'react-native-gesture-handler';
import { useListHeight } from '@/attendant/corrections/useListHeight';
import { MemberSearchResult } from '@/attendant/lookup/results/MemberSearchResult';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ZudActionButton, ZudContainer, ZudText } from '@/ui';
import type { QuickFix } from './useQuickFixLicensePlate';

type FixLicensePlateResultsProps = Pick<
  QuickFix,
  'sortedUsers' | 'submitting' | 'handleMemberSelected' | 'handleContinueAsGuest'
>;

/** Several customers may have a car with that plate. */
export function FixLicensePlateResults({
  sortedUsers,
  submitting,
  handleMemberSelected,
  handleContinueAsGuest,
}: FixLicensePlateResultsProps) {
  const text = useConfigurableText();
  const height = useListHeight();

  return (
    <ZudContainer gap={4}>
      <ZudText.BodyLg color="text" role="heading">
        {text(
          EConfigurableText.AmLicensePlateQuickFixMoreThanOneUserFoundHeader,
          'The following users are associated with this license plate',
        )}
      </ZudText.BodyLg>
      <FlatList
        data={sortedUsers}
        keyExtractor={({ vehicle_id }) => String(vehicle_id)}
        style={{ maxHeight: height }}
        contentContainerStyle={{ gap: 12, padding: 8 }}
        renderItem={({ item }) => <MemberSearchResult member={item} handlePress={handleMemberSelected} />}
      />
      <ZudActionButton
        label="Continue as guest"
        mode="secondary-action-outlined"
        disabled={submitting}
        onPress={handleContinueAsGuest}
      />
    </ZudContainer>
  );
}
