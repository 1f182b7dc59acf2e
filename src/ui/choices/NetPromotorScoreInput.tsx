import { Pressable, StyleSheet, View } from 'react-native';
import { EConfigurableText, getReadableTextColor } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudText } from '@/ui/text/ZudText';

type NetPromotorScoreInputProps = {
  /** 0 to 10, also as text. */
  value?: number | string | null;
  onChange: (score: number) => void;
};

export function NetPromotorScoreInput({ value, onChange }: NetPromotorScoreInputProps) {
  const { colors } = useZudTheme();
  const { width } = useGetDeviceType();
  const text = useConfigurableText();
  const diameter = Math.min(Math.max(width * 0.12, 30), 100);
  const hasScore = value !== null && value !== undefined;

  return (
    <View style={styles.container}>
      <View accessibilityRole="radiogroup" style={{ gap: 10 }}>
        <ZudText.P_Old fontWeight="light" color="black">
          {text(EConfigurableText.NpsMinLabel, 'Not at all likely')}
        </ZudText.P_Old>
        {ROWS.map(scores => (
          <View key={scores[0]} style={styles.row}>
            {scores.map(score => (
              <Pressable
                key={score}
                accessibilityRole="radio"
                accessibilityLabel={String(score)}
                aria-checked={hasScore && Number(value) === score}
                onPress={() => onChange(score)}
                style={[
                  styles.score,
                  {
                    width: diameter,
                    height: diameter,
                    borderRadius: diameter / 2,
                    backgroundColor: colors.primary,
                    opacity: hasScore && Number(value) !== score ? 0.5 : 1,
                  },
                ]}
              >
                <ZudText.H3_Old color={getReadableTextColor(colors.primary)} maxFontSizeMultiplier={1.2}>
                  {score}
                </ZudText.H3_Old>
              </Pressable>
            ))}
          </View>
        ))}
        <ZudText.P_Old fontWeight="light" color="black" align="right">
          {text(EConfigurableText.NpsMaxLabel, 'Extremely likely')}
        </ZudText.P_Old>
      </View>
    </View>
  );
}

const ROWS = [
  [0, 1, 2, 3, 4, 5],
  [6, 7, 8, 9, 10],
];

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center', marginTop: 5 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  score: { alignItems: 'center', justifyContent: 'center' },
});
