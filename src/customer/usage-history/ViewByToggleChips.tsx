import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { EkChip } from '@/ui';

export enum EViewByState {
  User = 'user',
  Account = 'account',
}

interface ViewByToggleChipsProps {
  viewActivityBy: EViewByState;
  triggerViewByChange: (view: EViewByState) => void;
}

/** Whose washes are shown. */
export function ViewByToggleChips({ viewActivityBy, triggerViewByChange }: ViewByToggleChipsProps) {
  const text = useConfigurableText();
  const { colors } = useZudTheme();
  const account = text(EConfigurableText.AccountTextReplacementSingular, 'Account');
  return (
    <View
      testID={TEST_IDS.ViewByToggleChips_View_Ancestor}
      style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 }}
    >
      <EkChip
        icon="account"
        type="accent"
        selected={viewActivityBy === EViewByState.User}
        onPress={() => triggerViewByChange(EViewByState.User)}
      >
        My Usage
      </EkChip>
      <EkChip
        icon="account-group"
        type="primary"
        selected={viewActivityBy === EViewByState.Account}
        // The chip's own, lighter shade is hard to read on white.
        selectedColor={viewActivityBy === EViewByState.Account ? undefined : colors.primary}
        onPress={() => triggerViewByChange(EViewByState.Account)}
      >
        {`${account} Usage`}
      </EkChip>
    </View>
  );
}
