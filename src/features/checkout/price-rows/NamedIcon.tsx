import { View } from 'react-native';
import { EkText, Icon } from '@/ui';

/** The subject of a row that can be taken off again: an icon, then its name. */
export function NamedIcon({ icon, name }: { icon: string; name: string }) {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5 }}>
      <Icon name={icon} size={20} />
      <EkText.Bold style={{ flexShrink: 1 }}>{name}</EkText.Bold>
    </View>
  );
}
