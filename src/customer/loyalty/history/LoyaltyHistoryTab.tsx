import { SectionList, StyleSheet } from 'react-native';
import { TEST_IDS } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { useLoyaltyTabStyles } from '@/customer/loyalty/useLoyaltyTabStyles';
import { ZudNoItemsPlaceholder, ZudText } from '@/ui';
import { buildLoyaltyHistory } from './buildLoyaltyHistory';
import { LoyaltyHistoryListItem } from './LoyaltyHistoryListItem';

/** How the points came and went, month by month. */
export function LoyaltyHistoryTab() {
  const texts = useLoyaltyDynamicText();
  const { loyaltySummary, loadingLoyaltySummary } = useLoyaltyContext();
  const styles = useLoyaltyTabStyles();
  return (
    <SectionList
      testID={TEST_IDS.LoyaltyHistoryList_View_Ancestor}
      // Without a control in it, the keyboard could else not scroll it.
      tabIndex={0}
      {...styles}
      sections={buildLoyaltyHistory(loyaltySummary.transactionHistory)}
      keyExtractor={({ id }) => id}
      renderSectionHeader={({ section }) => (
        <ZudText.BodyMd accessibilityRole="header" color="text" fontWeight="bold" style={rows.month}>
          {section.title}
        </ZudText.BodyMd>
      )}
      renderItem={({ item }) => <LoyaltyHistoryListItem item={item} />}
      stickySectionHeadersEnabled={false}
      ListEmptyComponent={
        loadingLoyaltySummary ? null : (
          <ZudNoItemsPlaceholder
            iconName="receipt"
            title={texts.LOYALTY_NO_HISTORY_TITLE}
            body={texts.LOYALTY_NO_HISTORY_BODY}
          />
        )
      }
    />
  );
}

const rows = StyleSheet.create({ month: { marginVertical: 8 } });
