import { View } from 'react-native';
import { EBrandingImage, EConfigurableText, formatNumber, toDisplayDate } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme, useZudThemeContext } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import type { KrsActivityEntry } from '@/customer/rewards-club/useKrsEndpoints';
import { EkText, Icon, NoActivityCard, SummaryCard } from '@/ui';
import { RewardsList, RewardsRow } from './RewardsList';
import type { RewardsTab } from './RewardsManagementScreen';

/** The points of the card, and how they came and went. */
export function RewardsActivityTab({ setActiveTab }: { setActiveTab: (tab: RewardsTab) => void }) {
  const { activity, refreshActivityAndBalance } = useKrsContext();
  const text = useConfigurableText();
  return (
    <RewardsList
      testID={TEST_IDS.RewardsActivityTab_FlatList}
      items={activity}
      load={refreshActivityAndBalance}
      // The club names no ids, and lists are only ever replaced as a whole.
      keyExtractor={(_, index) => String(index)}
      renderItem={entry => <ActivityRow entry={entry} />}
      header={<PointsBalance />}
      placeholder={
        <NoActivityCard
          headlineText={text(EConfigurableText.KrsNoActivityHeadline, 'No points yet', 'mayBeEmpty')}
          bodyText={text(EConfigurableText.KrsNoActivityBody)}
          buttonText={text(EConfigurableText.KrsNoActivityButton, 'Show My Card')}
          navigate={() => setActiveTab('card')}
        />
      }
    />
  );
}

function PointsBalance() {
  const { balance } = useKrsContext();
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  return (
    <View testID={TEST_IDS.RewardsActivityTab_View_SummaryCard} style={{ padding: 16 }}>
      <SummaryCard
        testID={TEST_IDS.RewardsActivityTab_SummaryCard_KrsTrophy}
        title="Points Balance"
        imageSource={images[EBrandingImage.KrsTrophy]}
      >
        <EkText.Bold
          testID={TEST_IDS.RewardsActivityTab_EkText_Balance}
          size={75}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ color: colors.accentText }}
        >
          {balance}
        </EkText.Bold>
      </SummaryCard>
    </View>
  );
}

function ActivityRow({ entry: { type, name, date, points } }: { entry: KrsActivityEntry }) {
  const { colors } = useZudTheme();
  const isRedeemed = type === 'redeemed';
  return (
    <RewardsRow
      left={<Icon name={isRedeemed ? 'food-fork-drink' : 'credit-card-plus'} iconColor={colors.primary} />}
      title={`${isRedeemed ? 'Redeemed' : 'Issued'} at ${name}`}
      description={toDisplayDate(date)}
      amount={`${isRedeemed ? '-' : '+'}${formatNumber(Number(points))} pts`}
      amountTestID={TEST_IDS.RewardsActivityTab_EkTextBold_Points}
    />
  );
}
