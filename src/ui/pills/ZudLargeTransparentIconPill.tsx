import { View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { ZudText } from '@/ui/text/ZudText';

/** Says over a picture what a press on it does. */
export function ZudLargeTransparentIconPill({ label, icon }: { label: string; icon?: string }) {
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingLeft: 16,
        paddingRight: 4,
        paddingVertical: 4,
        borderRadius: 50,
        backgroundColor: 'rgba(255, 255, 255, 0.9)',
        zIndex: 100,
      }}
    >
      <ZudText.P_Old fontWeight="bold" textTransform="uppercase" style={{ flexShrink: 1 }}>
        {label}
      </ZudText.P_Old>
      {icon && <Icon name={icon} size={18} style={{ marginLeft: 8 }} />}
    </View>
  );
}
