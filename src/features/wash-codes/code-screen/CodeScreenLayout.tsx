import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useImpersonationModeHelpers } from '@/core';
import { DisclaimerInfo } from '@/features/sign-in/DisclaimerInfo';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkRichText } from '@/ui';

export function CodeScreenContentLayout({ children }: PropsWithChildren) {
  return (
    <ScrollView
      testID={TEST_IDS.GeneratedCodeScreen_ScrollView_Ancestor}
      style={{ flex: 1 }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center' }}
    >
      {children}
    </ScrollView>
  );
}

/** The buttons, and at the very bottom what the tenant has to say. */
export function CodeScreenBottomLayout({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      testID={TEST_IDS.GeneratedCodeScreen_View_BtnContainer}
      style={{
        flexGrow: 1,
        width: '100%',
        maxWidth: 432,
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 16,
        padding: 16,
        paddingBottom: bottom + 16,
      }}
    >
      <View style={{ width: '100%', gap: 8 }}>{children}</View>
      <CodeScreenFooter />
    </View>
  );
}

/** For customers alone: staff know all this. */
export function CodeScreenFooter() {
  const { isAppMode } = useImpersonationModeHelpers();
  const information = useConfigurableText()(EConfigurableText.CodeScreenInformation);
  if (!isAppMode) return null;
  return (
    <View style={{ width: '100%', gap: 8 }}>
      {information ? (
        <DisclaimerInfo>
          <EkRichText html={information} />
        </DisclaimerInfo>
      ) : null}
      <NeedAssistanceComponent />
    </View>
  );
}
