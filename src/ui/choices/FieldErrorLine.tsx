import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';

type FieldErrorLineProps = { message?: string; testID?: string; iconTestID?: string };

/** The error message below a control that is chosen from. */
export function FieldErrorLine({ message, testID, iconTestID }: FieldErrorLineProps) {
  const { colors } = useZudTheme();
  return message ? (
    <View testID={testID} style={{ flexDirection: 'row', alignItems: 'center', paddingTop: 3 }}>
      <Icon name="alert-circle" size={14} iconColor={colors.error} testID={iconTestID} />
      <EkText
        size={14}
        accessibilityLiveRegion="polite"
        style={{ color: colors.errorText, marginLeft: 4, flexShrink: 1 }}
      >
        {message}
      </EkText>
    </View>
  ) : null;
}
