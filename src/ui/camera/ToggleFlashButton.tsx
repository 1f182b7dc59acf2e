import { Pressable, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';

type ToggleFlashButtonProps = { action: () => void; disabled?: boolean; flashOn: boolean; testID?: string };

/** Stands in the upper right corner of a camera's picture. */
export function ToggleFlashButton({
  action,
  disabled,
  flashOn,
  testID = TEST_IDS.ToggleFlashButton_TouchableOpacity,
}: ToggleFlashButtonProps) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.ToggleFlashButton_View} style={{ position: 'absolute', top: 14, right: 14 }}>
      <Pressable
        testID={testID}
        accessibilityRole="switch"
        accessibilityLabel="Light"
        aria-checked={flashOn}
        disabled={disabled}
        onPress={action}
        hitSlop={10}
        style={({ pressed }) => ({
          padding: 6,
          borderRadius: 21,
          // Also before a white car the icon has to be seen.
          backgroundColor: 'rgba(0, 0, 0, 0.4)',
          opacity: pressed || disabled ? 0.5 : 1,
        })}
      >
        <Icon name="flash" size={30} iconColor={flashOn ? '#ECC808' : colors.white} />
      </Pressable>
    </View>
  );
}
