import { Menu } from 'react-native-paper';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { Icon } from '@/ui/icons/Icon';

type ZudMenuItemProps = {
  title: string;
  icon?: string;
  disabled?: boolean;
  /** Also has to close the menu. */
  onPress?: () => unknown;
  testID?: string;
};

export function ZudMenuItem({ title, icon, disabled, onPress, testID }: ZudMenuItemProps) {
  const press = useSinglePress(onPress);
  return (
    <Menu.Item
      title={title}
      leadingIcon={icon && (({ size, color }) => <Icon name={icon} size={size} iconColor={color} />)}
      disabled={disabled}
      onPress={press}
      testID={testID}
      titleStyle={{ fontSize: 16, fontWeight: '500' }}
    />
  );
}
