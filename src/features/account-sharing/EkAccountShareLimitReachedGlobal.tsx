import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { EkText, EkTitle } from '@/ui';

/** Nobody on the account gets a wash until its holder has removed some of the others. */
export function EkAccountShareLimitReachedGlobal({ numberToRemove = 1 }: { numberToRemove?: number }) {
  const text = useConfigurableText();
  return (
    <View style={{ alignItems: 'center', gap: 16, paddingVertical: 24 }}>
      <EkTitle role="heading" style={{ textAlign: 'center' }}>
        {text(EConfigurableText.DynamicShareLimitNonPrimaryWashScreenHeader, 'Too many users on account')}
      </EkTitle>
      <EkText size={16} style={{ textAlign: 'center' }}>
        {text(
          EConfigurableText.DynamicShareLimitNonPrimaryWashScreen,
          'Account has too many users. Please have the primary account holder remove a user before using the app.',
        ).replace('[numberOfUsersToRemove]', String(numberToRemove))}
      </EkText>
    </View>
  );
}
