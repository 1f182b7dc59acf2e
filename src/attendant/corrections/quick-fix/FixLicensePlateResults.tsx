import { FlatList } from 'react-native-gesture-handler';
import { useListStyle } from '@/attendant/corrections/useListStyle';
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
  const { height: maxHeight, flexShrink } = useListStyle();

  return (
    <ZudContainer gap={4} flexShrink={1}>
      <ZudText.BodyLg color="text" role="heading">
        {text(
          EConfigurableText.AmLicensePlateQuickFixMoreThanOneUserFoundHeader,
          'The following users are associated with this license plate',
        )}
      </ZudText.BodyLg>
      <FlatList
        data={sortedUsers}
        keyExtractor={({ vehicle_id }) => String(vehicle_id)}
        style={{ maxHeight, flexShrink }}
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
