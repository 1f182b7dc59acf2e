import { useNavigation } from '@react-navigation/native';
import { Icon } from '@/ui';

/** Closes the screen in whose header it stands. */
export function CloseButton({ testID, color }: { testID: string; color?: string }) {
  const navigation = useNavigation();
  return (
    <Icon
      testID={testID}
      name="close"
      accessibilityLabel="Close"
      iconColor={color}
      style={{ marginHorizontal: 16 }}
      // A second tap comes while the screen is on its way out, and would close the next one too.
      onPress={() => navigation.isFocused() && navigation.goBack()}
    />
  );
}
