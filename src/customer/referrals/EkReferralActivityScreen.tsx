import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { EEndpointType } from '@/common';
import { useApi, useFetchData } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudLoadingIndicator } from '@/ui';
import { NoReferralActivityView } from './NoReferralActivityView';
import type { ReferralActivity } from './ReferralActivity';
import { ReferralActivityList } from './ReferralActivityList';
import { ReferralSummaryCard } from './ReferralSummaryCard';

/** The friends who came with the customer's code, and what that has saved. */
export function EkReferralActivityScreen() {
  const { get } = useApi(EEndpointType.User, 'billing');
  const { goBack } = useNavigation();
  const {
    data: referrals,
    loading,
    isError,
    retry,
  } = useFetchData(async () => (await get<ReferralActivity[] | undefined>('current-user-referral-activity')) ?? []);

  if (isError) return <SomethingWentWrongScreen retry={retry} />;
  if (loading || !referrals) return <ZudLoadingIndicator size="lg" />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <ReferralSummaryCard referralSavings={getSavings(referrals)} />
      {referrals.length ? (
        <ReferralActivityList referrals={referrals} />
      ) : (
        <NoReferralActivityView navigateBack={goBack} />
      )}
    </ScrollView>
  );
}

/** In dollars. Summed up as they are, some fractions would show. */
function getSavings(referrals: ReferralActivity[]) {
  const cents = referrals.map(({ discount__c }) => Math.round((discount__c ?? 0) * 100));
  return cents.reduce((sum, amount) => sum + amount, 0) / 100;
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 24, padding: 16 },
});
