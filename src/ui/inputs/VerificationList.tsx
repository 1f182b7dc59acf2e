import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';

type PasswordRule = {
  /** Shown to the user; no two rules of a list have the same. */
  description: string;
  regex: RegExp;
};

type VerificationListProps = {
  value?: string | null;
  validators: readonly PasswordRule[];
  testID?: string;
};

/** Shows of each rule whether the password meets it, while it is being typed. */
export function VerificationList({
  value,
  validators,
  testID = TEST_IDS.VerificationList_View_Container,
}: VerificationListProps) {
  return (
    <View role="list" testID={testID} style={{ marginBottom: 20 }}>
      {validators.map(rule => (
        <VerificationItem key={rule.description} {...rule} value={value} />
      ))}
    </View>
  );
}

export function VerificationItem({ description, regex, value }: PasswordRule & Pick<VerificationListProps, 'value'>) {
  const { colors } = useZudTheme();
  // Not `test`: it goes on from the last match when the expression is global.
  const passes = (value ?? '').search(regex) >= 0;
  const color = passes ? colors.successDark : colors.error;

  return (
    <View
      testID={passes ? TEST_IDS.VerificationItem_ListItem_Pass : TEST_IDS.VerificationItem_ListItem_Fail}
      accessible
      role="listitem"
      accessibilityLabel={`${description}: ${passes ? 'met' : 'not met'}`}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 }}
    >
      <Icon name={passes ? 'check-circle' : 'information'} iconColor={color} />
      <EkText size={16} style={{ color, flexShrink: 1 }}>
        {description}
      </EkText>
    </View>
  );
}
