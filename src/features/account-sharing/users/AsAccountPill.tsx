import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { EkPill } from '@/ui';

/** Whether somebody holds the account or shares it. */
export function AsAccountPill({ isPrimary }: { isPrimary: boolean }) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const label = isPrimary
    ? text(EConfigurableText.LinkedAccountsScreenPrimaryDescriptor, 'Primary')
    : text(EConfigurableText.LinkedAccountsScreenLinkedDescriptor, 'Linked Account');

  return (
    <EkPill
      testID={TEST_IDS.AccountPill_View_Container}
      textTestID={TEST_IDS.AccountPill_EkText_ChkPrimaryLinkedDyn}
      backgroundColor={isPrimary ? colors.accent : colors.grayDark}
      style={{ alignSelf: 'flex-start' }}
      textStyle={{ fontSize: 11, fontWeight: 'bold' }}
    >
      {label}
    </EkPill>
  );
}
