import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText, getProperArticle } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useFetchDataByKey } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useHasWashTab } from '@/customer/routes/useHasWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useUsageHistoryEndpoints } from '@/features/usage-history/useUsageHistoryEndpoints';
import { EkSeparator, NoActivityCard } from '@/ui';
import { UsageHistoryItem } from './UsageHistoryItem';
import { UsageHistorySummaryCard } from './UsageHistorySummaryCard';
import { EViewByState, ViewByToggleChips } from './ViewByToggleChips';

/** The washes that the customer has had, or all who share the account. */
export function EkUsageHistoryScreen() {
  const [viewBy, setViewBy] = useState(EViewByState.User);
  const { data, isError, retry } = useUsageHistory(viewBy);
  const { isFleetOrFleetPayPerWash } = useAccountData();

  if (isError) return <SomethingWentWrongScreen retry={retry} />;
  return (
    <FlatList
      testID={TEST_IDS.UsageHistoryScreen_ScrollView_Ancestor}
      style={{ backgroundColor: 'white' }}
      contentContainerStyle={{ flexGrow: 1, width: '100%', maxWidth: 700, alignSelf: 'center' }}
      data={data?.activities}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <UsageHistoryItem activity={item} />}
      ItemSeparatorComponent={Separator}
      windowSize={5}
      ListHeaderComponent={
        <View style={{ padding: 16, gap: 16 }}>
          {!isFleetOrFleetPayPerWash && <ViewByToggleChips viewActivityBy={viewBy} triggerViewByChange={setViewBy} />}
          {data && <UsageHistorySummaryCard activitySavings={data.savings} activities={data.activities} />}
        </View>
      }
      ListEmptyComponent={
        data ? (
          <NoWashesYet />
        ) : (
          <ActivityIndicator
            testID={TEST_IDS.UsageHistoryScreen_ActivityIndicator}
            accessibilityLabel="Loading"
            size={40}
          />
        )
      }
    />
  );
}

function useUsageHistory(viewBy: EViewByState) {
  const { getOwnActivity, getAccountActivity, getSavings } = useUsageHistoryEndpoints();
  return useFetchDataByKey(viewBy, async shown => {
    const [activities, savings] = await Promise.all([
      shown === EViewByState.Account ? getAccountActivity() : getOwnActivity(),
      getSavings(),
    ]);
    return { activities, savings };
  });
}

const Separator = () => <EkSeparator testID={TEST_IDS.UsageHistoryList_EkSeparator} style={{ height: 1 }} />;

function NoWashesYet() {
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const navigation = useRootNavigation();
  const hasWashTab = useHasWashTab();
  const business = info?.name || 'carwash';

  return (
    <View testID={TEST_IDS.UsageHistoryScreen_View_NoActivity}>
      <NoActivityCard
        headlineText={`Looks like you haven't been to ${getProperArticle(business)} ${business} yet.`}
        bodyText={text(EConfigurableText.UsageHistoryZeroWashText).replace('[BusinessName]', () => info?.name ?? '')}
        buttonText="Start Washing!"
        navigate={
          hasWashTab
            ? () =>
                navigation.navigate(ERootScreens.Root, {
                  screen: 'Wash',
                  params: { screen: 'Initial', params: { autoSelectWashService: false, washTypeId: undefined } },
                })
            : undefined
        }
      />
    </View>
  );
}
