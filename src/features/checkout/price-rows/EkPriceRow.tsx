import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkText, Icon } from '@/ui';

export type EkPriceRowProps = {
  left: PriceRowSide;
  right: PriceRowSide;
  /** While the amount is worked out anew. */
  loading?: boolean;
  fontSize?: number;
  /** Puts a cross at the end of the row. While a promise that it returns is pending, further presses are refused. */
  removeRow?: () => unknown;
  style?: StyleProp<ViewStyle>;
};

export type PriceRowSide = {
  text?: string;
  /** A second line in small letters. */
  label?: string;
  isBold?: boolean;
  /** Drawn in place of the text. */
  custom?: () => ReactNode;
};

/** A line of a checkout: what it is for, and the amount. */
export function EkPriceRow({ left, right, loading, fontSize = 14, removeRow, style }: EkPriceRowProps) {
  const hasSecondLine = !!(left.label || right.label);
  return (
    <View
      testID={TEST_IDS.PriceRow_View_Ancestor2}
      style={[
        styles.row,
        hasSecondLine ? { minHeight: 30, alignItems: 'flex-start' } : { minHeight: 20, alignItems: 'center' },
        style,
      ]}
    >
      <View testID={TEST_IDS.PriceRow_View_Ancestor} style={styles.left}>
        <SideContent {...left} fontSize={fontSize} />
      </View>
      <View testID={TEST_IDS.PriceRow_View_Ancestor} style={styles.right}>
        {loading ? <Icon name="" loading size={16} /> : <SideContent {...right} fontSize={fontSize} />}
      </View>
      {removeRow && (
        <Icon
          testID={TEST_IDS.PriceRow_Icon}
          name="close"
          size={20}
          accessibilityLabel={`Remove ${left.text ?? ''}`.trim()}
          onPress={removeRow}
        />
      )}
    </View>
  );
}

/** A line that holds whatever its caller puts in it. */
export function EkPriceRowCustom({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <View testID={TEST_IDS.PriceRow_EkPriceRowCustom} style={[styles.customRow, style]}>
      {children}
    </View>
  );
}

function SideContent({ text, label, isBold, custom, fontSize }: PriceRowSide & { fontSize: number }) {
  return (
    <>
      {custom ? (
        custom()
      ) : (
        <EkText testID={TEST_IDS.PriceRow_EkText_Info} size={fontSize} style={{ fontWeight: isBold ? '700' : '400' }}>
          {text}
        </EkText>
      )}
      {label ? (
        <EkText testID={TEST_IDS.PriceRow_EkText_Info2} size={12}>
          {label}
        </EkText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'flex-end', marginTop: 5, gap: 5 },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  customRow: { flexDirection: 'row', marginTop: 5 },
});
