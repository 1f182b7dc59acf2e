import { useState } from 'react';
import { ScrollView } from 'react-native';
import { startOfDayLocal } from '@/common';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  EkRefreshControl,
  usePullToRefresh,
  useRefreshEffect,
  ZudContainer,
  ZudLoadingIndicator,
  ZudTab,
  ZudTabs,
  ZudText,
} from '@/ui';
import { AmScorecardSummaryTab } from './AmScorecardSummaryTab';
import { AmScorecardWashDetailsTab } from './AmScorecardWashDetailsTab';
import { ScorecardFilters, useScorecardChoices } from './ScorecardFilters';
import { ALL_ATTENDANTS, useGetAttendantScorecard } from './scoreCardRequests';

const AM_SCORECARD_TABS_TEST_ID = 'am-scorecard-tabs-test-id';
const TAB__SUMMARY = 'tab__summary';
const TAB__WASH_DETAILS = 'tab__wash-details';
const AM_SCORECARD_LOADER_TEST_ID = 'am-scorecard-loader-test-id';
const AM_SCORECARD_WASH_DETAILS_TAB_TEST_ID = 'am-scorecard-wash-details-test-id';

/** What the site has sold on a day, and who has sold it. */
export function AmScorecardScreen() {
  const [filter, setFilter] = useState(() => ({
    selectedDate: startOfDayLocal(Date.now()),
    attendantId: ALL_ATTENDANTS,
  }));
  const choices = useScorecardChoices();
  const [tab, setTab] = useState<'Summary' | 'Wash Details'>('Summary');
  const { data: scoreCard, loading, isError, retry } = useGetAttendantScorecard(filter);
  // The pull ends at once: the page has a spinner of its own.
  useRefreshEffect(() => void retry());
  const refreshControl = <EkRefreshControl {...usePullToRefresh()} />;

  if (isError && !loading) return <SomethingWentWrongScreen retry={retry} />;

  const top = (
    <ZudContainer gap={4}>
      <ScorecardFilters {...choices} filter={filter} onChange={setFilter} />
      {loading && (
        <ZudContainer testID={AM_SCORECARD_LOADER_TEST_ID} alignItems="center">
          <ZudLoadingIndicator size="lg" />
        </ZudContainer>
      )}
    </ZudContainer>
  );

  return (
    <ZudContainer flex={1}>
      <ZudTabs testID={AM_SCORECARD_TABS_TEST_ID} selectedTabValue={tab} onChange={setTab}>
        <ZudTab testID={TAB__SUMMARY} value="Summary" label="SUMMARY" />
        <ZudTab testID={TAB__WASH_DETAILS} value="Wash Details" label="WASH DETAILS" />
      </ZudTabs>
      {scoreCard && tab === 'Wash Details' ? (
        <AmScorecardWashDetailsTab
          testID={AM_SCORECARD_WASH_DETAILS_TAB_TEST_ID}
          washData={scoreCard.washData ?? []}
          top={top}
          refreshControl={refreshControl}
        />
      ) : (
        <ScrollView refreshControl={refreshControl} contentContainerStyle={{ padding: 16, gap: 16 }}>
          {top}
          {scoreCard && (
            <AmScorecardSummaryTab summaryData={scoreCard} metricsData={scoreCard.heroMetrics} loading={loading} />
          )}
          {!scoreCard && !loading && <NoScorecard />}
        </ScrollView>
      )}
    </ZudContainer>
  );
}

function NoScorecard() {
  return (
    <ZudContainer alignItems="center" gap={2} padding={6}>
      <ZudText.BodyLg color="text" fontWeight="bold" align="center">
        No scorecard data available
      </ZudText.BodyLg>
      <ZudText.BodyMd color="text" align="center">
        Try selecting a different date
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
