import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

type GarageEditCardProps = PropsWithChildren<{ header: string; headerAdditionalContent?: ReactNode }>;

/** One fact about a vehicle or its plan, with what can be done about it. */
export function GarageEditCard({ header, headerAdditionalContent, children }: GarageEditCardProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.GarageEditCard_View_Ancestor}
      style={[styles.card, { backgroundColor: colors.white, borderColor: colors.accentLight }]}
    >
      <View style={styles.row}>
        <EkText.Bold role="heading" size={16} style={{ color: colors.primary }}>
          {header}
        </EkText.Bold>
        {headerAdditionalContent}
      </View>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignSelf: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
