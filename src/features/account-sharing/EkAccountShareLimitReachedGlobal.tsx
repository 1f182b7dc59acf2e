import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { EkText, EkTitle } from '@/ui';

/** Nobody on the account gets a wash until its holder has removed some of the others. */
export function EkAccountShareLimitReachedGlobal({ numberToRemove = 1 }: { numberToRemove?: number }) {
  const text = useConfigurableText();
  return (
    <View style={{ alignItems: 'center', gap: 16, paddingVertical: 24 }}>
      <EkTitle
        testID={TEST_IDS.AccountShareLimitReached_EkText_NonPrimaryWashHeader}
        role="heading"
        style={{ textAlign: 'center' }}
      >
        {text(EConfigurableText.DynamicShareLimitNonPrimaryWashScreenHeader, 'Too many users on account')}
      </EkTitle>
      <EkText
        testID={TEST_IDS.AccountShareLimitReached_EkText_NonPrimaryLimitDyn}
        size={16}
        style={{ textAlign: 'center' }}
      >
        {text(
          EConfigurableText.DynamicShareLimitNonPrimaryWashScreen,
          'Account has too many users. Please have the primary account holder remove a user before using the app.',
        ).replace('[numberOfUsersToRemove]', String(numberToRemove))}
      </EkText>
    </View>
  );
}
