import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { EAcknowledgmentKey } from '@/common';
import { IsLoading, PauseLoading, useUserImpersonation } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { useTermsAndHelpLink } from '@/features/support/useTermsAndHelpLink';
import { describeAcknowledgment } from '@/features/terms/Acknowledgment';
import { AcknowledgmentScreen } from '@/features/terms/AcknowledgmentScreen';
import { useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';

/**
 * Asks for the tenant's terms. Someone new waits for them; others are in the app meanwhile, and are asked when it turns
 * out that the terms have changed.
 */
export function AcknowledgementAcceptanceGuard({ children }: PropsWithChildren) {
  const { firstLogin } = useUserContext();
  const { impersonatingUserId } = useUserImpersonation();
  const { acknowledgment, accepted, loadingData, accepting, acceptAcknowledgment } = useAcknowledgmentGlobal({
    acknowledgmentKey: EAcknowledgmentKey.TermsAndConditions,
  });
  const [privacyStatement, isLinkLoading] = useTermsAndHelpLink('PRIVACY_STATEMENT');

  if (impersonatingUserId) return children;
  if (firstLogin && (loadingData || isLinkLoading)) return <IsLoading />;
  if (!acknowledgment || accepted) return children;

  return (
    <PauseLoading>
      <View style={{ flex: 1 }}>
        <PreNavHeader />
        <AcknowledgmentScreen
          {...describeAcknowledgment(acknowledgment)}
          accept={acceptAcknowledgment}
          accepting={accepting}
          checkboxLabel={describeAgreement(privacyStatement)}
        />
      </View>
    </PauseLoading>
  );
}

function describeAgreement(privacyStatement?: { name?: string | null; url__c?: string | null } | null) {
  if (!privacyStatement?.url__c) return undefined;
  const link = { text: privacyStatement.name ?? '', url: privacyStatement.url__c };
  return ['I accept the Terms of Service and have read the ', link, '.'];
}
