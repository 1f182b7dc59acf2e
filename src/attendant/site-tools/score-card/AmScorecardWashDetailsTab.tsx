import type { ReactElement } from 'react';
import { FlatList, type ScrollViewProps } from 'react-native';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { TEST_IDS } from '@/core';
import { ZudContainer, ZudText } from '@/ui';
import { AmScorecardWashDetailCard } from './AmScorecardWashDetailCard';
import type { SoldWash } from './ScoreCard';

interface AmScorecardWashDetailsTabProps extends Pick<ScrollViewProps, 'refreshControl'> {
  testID: string;
  washData: SoldWash[];
  /** Stands above the washes, and moves away with them. */
  top: ReactElement;
}

export function AmScorecardWashDetailsTab({ testID, washData, top, refreshControl }: AmScorecardWashDetailsTabProps) {
  const navigation = useAttendantAppNavigation();
  const openCode = (wash: SoldWash) =>
    navigation.navigate(EAttendantAppScreen.ReadOnlyCodeScreen, {
      mobileUserHistoryId: wash.mobileUserActivityId,
      licensePlateState: wash.licensePlateState,
      licensePlateNumber: wash.licensePlateNumber,
      attendantName: wash.attendantName,
    });

  return (
    <FlatList
      testID={testID}
      data={washData}
      keyExtractor={({ mobileUserActivityId }) => String(mobileUserActivityId)}
      renderItem={({ item }) => <AmScorecardWashDetailCard item={item} onPress={() => openCode(item)} />}
      ListHeaderComponent={top}
      ListEmptyComponent={NoWashesYet}
      refreshControl={refreshControl}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    />
  );
}

function NoWashesYet() {
  return (
    <ZudContainer
      testID={TEST_IDS.AmScorecardWashDetails_View_Ancestor}
      alignItems="center"
      padding={6}
      borderWidth={1}
      borderColor="borderGray"
      borderRadius="md"
    >
      <ZudText.BodyLg testID={TEST_IDS.AmScorecardWashDetails_EkText_NoWashesYet} color="primary">
        No washes yet
      </ZudText.BodyLg>
    </ZudContainer>
  );
}
