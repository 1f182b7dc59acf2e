import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, ZudCard } from '@/ui';

interface PlanWidgetProps {
  headerText: string;
  headerSubText?: string;
  textLineOne: string;
  textLineTwo: string;
  testID?: string;
}

/** One plan, with what there is to say about it. */
export function PlanWidget({
  headerText,
  headerSubText,
  textLineOne,
  textLineTwo,
  testID = TEST_IDS.PlanWidget_View_Ancestor,
}: PlanWidgetProps) {
  const { colors } = useZudTheme();

  return (
    <ZudCard testID={testID} padding={4}>
      <View testID={TEST_IDS.PlanWidget_View_Container} style={styles.lines}>
        <View testID={TEST_IDS.PlanWidget_View_Txt1} style={styles.header}>
          <EkText.Bold
            testID={TEST_IDS.PlanWidget_EkText_Header}
            role="heading"
            size={18}
            style={{ color: colors.primary }}
          >
            {headerText}
          </EkText.Bold>
          {!!headerSubText && (
            <EkText testID={TEST_IDS.PlanWidget_EkText_SubHeader} size={14} style={styles.italic}>
              {headerSubText}
            </EkText>
          )}
        </View>
        <View testID={TEST_IDS.PlanWidget_View_Txt3} style={styles.lines}>
          <EkText.Bold testID={TEST_IDS.PlanWidget_EkText_LineTwo} size={16}>
            {textLineOne}
          </EkText.Bold>
          <EkText testID={TEST_IDS.PlanWidget_EkText_LineThree} size={16}>
            {textLineTwo}
          </EkText>
        </View>
      </View>
    </ZudCard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  lines: { gap: 4 },
  italic: { fontStyle: 'italic' },
});
