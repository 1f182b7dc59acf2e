import { useNavigation } from '@react-navigation/native';
import { Icon } from '@/ui';

type WizardHeaderIconProps = { name: string; accessibilityLabel: string; onPress: () => unknown; testID?: string };

export function WizardHeaderIcon({ onPress, ...icon }: WizardHeaderIconProps) {
  const navigation = useNavigation();
  return (
    <Icon
      {...icon}
      iconColor="white"
      style={{ marginHorizontal: 16 }}
      // A second tap comes while the screen is on its way out.
      onPress={() => (navigation.isFocused() ? onPress() : undefined)}
    />
  );
}
