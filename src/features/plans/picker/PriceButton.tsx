import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Surface } from 'react-native-paper';
import { EConfigurableText, toDollars, transparentize } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useZudTheme } from '@/core';
import { EkText, Icon, PressableButton, ZudPillWithText } from '@/ui';

interface PriceButtonProps extends Omit<ComponentProps<typeof Surface>, 'children'> {
  children: string;
  selected?: boolean;
  /** In cents. */
  amount?: number;
  /** In percent. */
  savings?: number;
  labelRight?: string;
  onPress: () => unknown;
}

export function PriceButton({
  children,
  selected = false,
  amount,
  savings,
  labelRight,
  onPress,
  style,
  ...surface
}: PriceButtonProps) {
  const { colors } = useZudTheme();
  const [isHeld, setIsHeld] = useState(false);
  const savingsText = useSavingsText(savings);
  const amountStyle = { color: selected ? colors.successDark : colors.accentText, textAlign: 'right' } as const;

  return (
    <Surface
      testID={TEST_IDS.PriceButton_Surface}
      {...surface}
      style={[styles.surface, { elevation: selected || isHeld ? 10 : 3 }, style]}
    >
      <PressableButton
        selected={selected}
        onPress={onPress}
        onPressIn={() => setIsHeld(true)}
        onPressOut={() => setIsHeld(false)}
        style={styles.row}
      >
        {selected && (
          <View testID={TEST_IDS.PriceButton_View_Icon}>
            <Icon testID={TEST_IDS.PriceButton_Icon_Check} name="check" iconColor={colors.success} />
          </View>
        )}
        <View style={styles.label}>
          <EkText.Bold testID={TEST_IDS.PriceButton_EkText_LabelChildren} size={16} style={{ flexShrink: 1 }}>
            {children}
          </EkText.Bold>
          {!!labelRight && <ZudPillWithText text={labelRight} size="sm" rounded colorType="info" shade="medium" />}
        </View>
        <View testID={TEST_IDS.PriceButton_View_RightSide} style={styles.right}>
          <View testID={TEST_IDS.PriceButton_View_AmountCont}>
            {!!amount && (
              <EkText.Bold testID={TEST_IDS.PriceButton_EkText_Amount} size={16} style={amountStyle}>
                {toDollars(amount)}
              </EkText.Bold>
            )}
            {!!savingsText && (
              <EkText testID={TEST_IDS.PriceButton_EkText_SavingsText} size={12} style={amountStyle}>
                {savingsText}
              </EkText>
            )}
          </View>
          <Icon testID={TEST_IDS.PriceButton_Icon_ChevronRight} name="chevron-right" />
        </View>
        {selected && (
          <View
            testID={TEST_IDS.PriceButton_View_SelectedOverlay}
            style={[styles.overlay, { backgroundColor: transparentize(colors.success, 0.15) }]}
          />
        )}
      </PressableButton>
    </Surface>
  );
}

/** Small savings are not worth a word; from where on they are is the tenant's to say. */
function useSavingsText(savings = 0) {
  const { info } = useBrandingContext();
  const text = useConfigurableText()(EConfigurableText.PlanSignUpSavings);
  return savings > (info?.plan_sign_up_min_percent_off_to_display ?? 0) ? text.replace('[savings]', `${savings}%`) : '';
}

const styles = StyleSheet.create({
  surface: { borderRadius: 8, backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  overlay: { ...StyleSheet.absoluteFill, borderRadius: 8, pointerEvents: 'none' },
});
