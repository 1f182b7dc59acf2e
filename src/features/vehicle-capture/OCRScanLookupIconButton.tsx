import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

interface OCRScanLookupIconButtonProps {
  onClick: () => void;
  text?: string;
  disabled?: boolean;
  /** Where it stands. */
  styles?: StyleProp<ViewStyle>;
}

/** The small button beside a field that opens the camera in its place. */
export function OCRScanLookupIconButton({ onClick, text = 'Scan', disabled, styles }: OCRScanLookupIconButtonProps) {
  const { colors } = useZudTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onClick}
      hitSlop={8}
      style={({ pressed }) => [
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: 4,
          padding: 6,
          borderRadius: 8,
          backgroundColor: pressed ? colors.primaryLight2 : undefined,
        },
        styles,
      ]}
    >
      <Icon
        testID={TEST_IDS.OCRLookupScanIconButton_MaterialCommunityIcons}
        name="camera"
        size={25}
        iconColor={colors.primary}
      />
      <EkText.Bold testID={TEST_IDS.OCRLookupScanIconButton_EkTextBold} style={{ color: colors.primary }}>
        {text}
      </EkText.Bold>
    </Pressable>
  );
}
