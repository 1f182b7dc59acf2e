import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon, StatusBarBackground } from '@/ui';

interface PreNavHeaderProps {
  title?: string;
  /** Shows a back arrow that calls it. */
  backAction?: () => void;
  disableBackButton?: boolean;
  /** For a screen that stands below a header of its own. */
  removeExtraSpace?: boolean;
  testID?: string;
}

/** The header of screens that stand outside of the navigators. */
export function PreNavHeader({
  title,
  backAction,
  disableBackButton = false,
  removeExtraSpace = false,
  testID = TEST_IDS.PreNavHeader_View_Ancestor,
}: PreNavHeaderProps) {
  const { colors } = useZudTheme();
  const { top } = useSafeAreaInsets();
  const hasContent = Boolean(title || backAction);

  return (
    <View testID={testID} style={{ paddingTop: top, backgroundColor: colors.primary }}>
      <StatusBarBackground />
      {hasContent && (
        <View
          testID={TEST_IDS.PreNavHeader_View_InnerContainer}
          style={[styles.row, !removeExtraSpace && styles.withExtraSpace]}
        >
          <View style={styles.side}>
            {backAction && (
              <Pressable
                testID={TEST_IDS.PreNavHeader_IconButton_ArrowLeft}
                accessibilityRole="button"
                accessibilityLabel="Back"
                disabled={disableBackButton}
                onPress={backAction}
                style={({ pressed }) => [styles.back, (pressed || disableBackButton) && styles.faded]}
              >
                <Icon name="arrow-left" iconColor="white" />
              </Pressable>
            )}
          </View>
          <EkText testID={TEST_IDS.PreNavHeader_EkText_Title} accessibilityRole="header" size={17} style={styles.title}>
            {title}
          </EkText>
          <View style={styles.side} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  withExtraSpace: { minHeight: 48 },
  side: { flex: 1 },
  back: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  title: { color: 'white', margin: 8, flexShrink: 1, textAlign: 'center' },
});
