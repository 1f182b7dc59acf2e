import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ActivityIndicator, Switch } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui/text/EkText';

export type EkSwitchProps = {
  value: boolean;
  label?: string;
  onChange?: (value: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  switchStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Shows a spinner and takes no change. */
  loading?: boolean;
  testID?: string;
};

export function EkSwitch({
  value,
  label,
  onChange,
  containerStyle,
  labelStyle,
  switchStyle,
  disabled = false,
  loading = false,
  testID = TEST_IDS.Switch,
}: EkSwitchProps) {
  const { colors } = useZudTheme();
  const isLocked = disabled || loading;

  return (
    <View
      testID={TEST_IDS.Switch_View_Ancestor}
      style={[
        { flexDirection: 'row', width: '100%', alignItems: 'center', justifyContent: 'space-between' },
        containerStyle,
      ]}
    >
      <EkText
        testID={TEST_IDS.Switch_EkText_Label}
        style={[{ flexShrink: 1 }, disabled && { color: colors.gray }, labelStyle]}
        // The switch beside it says the label too.
        aria-hidden
        onPress={isLocked ? undefined : () => onChange?.(!value)}
      >
        {label}
      </EkText>
      <View testID={TEST_IDS.Switch_View_Container} style={{ flexDirection: 'row', alignItems: 'center' }}>
        {loading && (
          <ActivityIndicator
            testID={TEST_IDS.Switch_ActivityIndicator}
            accessibilityLabel="Loading"
            size={15}
            style={{ marginRight: 8 }}
          />
        )}
        <Switch
          testID={testID}
          accessibilityLabel={label}
          value={value}
          onValueChange={onChange}
          disabled={isLocked}
          style={switchStyle}
        />
      </View>
    </View>
  );
}
