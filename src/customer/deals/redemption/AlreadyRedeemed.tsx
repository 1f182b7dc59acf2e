import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

export function AlreadyRedeemed({ redeemedOnDate }: { redeemedOnDate: string }) {
  const { colors } = useZudTheme();
  return (
    <View style={styles.row}>
      <Icon
        testID={TEST_IDS.AlreadyRedeemed_IconButton_RedeemedDealIcon}
        name="check-circle-outline"
        iconColor={colors.success}
      />
      <EkText.Bold testID={TEST_IDS.AlreadyRedeemed_EkTextBold_RedeemedOnDate} style={{ color: colors.black }}>
        {`Redeemed On ${redeemedOnDate}`}
      </EkText.Bold>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
