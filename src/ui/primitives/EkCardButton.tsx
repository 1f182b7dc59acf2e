import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { EkCardButtonBase, type EkCardButtonBaseProps } from './EkCardButtonBase';
import { EkCardButtonText } from './EkCardButtonText';

type EkCardButtonProps = EkCardButtonBaseProps & {
  /** Shows a spinner; only `disabled` refuses presses. */
  loading?: boolean;
  colorOverride?: string;
};

export function EkCardButton({ loading, children, surfaceStyle, colorOverride, ...props }: EkCardButtonProps) {
  const { colors } = useZudTheme();
  const color =
    colorOverride ??
    (props.disabled ? colors.disabled : colors[getReadableColorKey(colors, 'primaryLight', 'primary')]);

  return (
    <EkCardButtonBase {...props} surfaceStyle={[surfaceStyle, { marginTop: 25 }]}>
      <View
        testID={TEST_IDS.CardButton_View_Ancestor}
        style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 16 }}
      >
        {loading && (
          <ActivityIndicator
            testID={TEST_IDS.CardButton_ActivityIndicator}
            accessibilityLabel="Loading"
            size={16}
            color={color}
            style={{ marginRight: 8 }}
          />
        )}
        <EkCardButtonText
          testID={TEST_IDS.CardButton_EkCardButtonText}
          style={{ color, flexShrink: 1, textAlign: 'center' }}
        >
          {children}
        </EkCardButtonText>
      </View>
    </EkCardButtonBase>
  );
}
