import { Snackbar } from 'react-native-paper';
import type { ZudColorKey } from '@/core';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';

type ZudSnackbarProps = {
  type: keyof typeof TEXT_COLORS;
  label?: string;
  icon?: string;
  onIconPress?: () => void;
  visible: boolean;
  /** The bar asks to be hidden once its time is over. */
  onDismiss: () => void;
  duration?: number;
};

export function ZudSnackbar({ type, label, icon, onIconPress, visible, onDismiss, duration }: ZudSnackbarProps) {
  const getColor = useGetZudColor();
  const color = TEXT_COLORS[type];
  return (
    <Snackbar
      visible={visible}
      onDismiss={onDismiss}
      duration={duration}
      // At the top: below stands the button that people go on with.
      wrapperStyle={{ top: 0, bottom: 'auto', paddingBottom: 0 }}
      style={{
        alignItems: 'center',
        marginVertical: 16,
        // Beside it the header's buttons, such as "Back" and "Home", can be pressed.
        marginHorizontal: 72,
        paddingTop: 2,
        borderRadius: 34,
        backgroundColor: getColor(type, 'light'),
      }}
    >
      <ZudContainer
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap={2}
        paddingTop={1}
        paddingRight={1}
        paddingLeft={2}
      >
        <ZudContainer flexShrink={1}>
          <ZudText.BodySm fontWeight="bold" color={color}>
            {label}
          </ZudText.BodySm>
        </ZudContainer>
        {icon && <ZudIcon icon={icon} size="xs" color={color} onPress={onIconPress} />}
      </ZudContainer>
    </Snackbar>
  );
}

const TEXT_COLORS = {
  success: 'successDark',
  error: 'errorDark',
  warning: 'warningDark',
} satisfies Record<string, ZudColorKey>;
