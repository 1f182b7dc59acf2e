import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { useTermsAndHelpLink } from '@/features/support/useTermsAndHelpLink';

/** What customers agree to when they want texts, as HTML. */
export function useOptInTexts() {
  const { info } = useBrandingContext();
  const configurableText = useConfigurableText();
  const [smsTerms] = useTermsAndHelpLink('SMS_TERMS_OF_SERVICE');
  const [privacyStatement] = useTermsAndHelpLink('PRIVACY_STATEMENT');

  const text = (name: EConfigurableText, fallback: string) => {
    const named = configurableText(name, fallback).replaceAll('[BusinessName]', () => info?.name || 'ZUD');
    return fillLink(fillLink(named, '[SMS Terms of Service]', smsTerms), '[Privacy Statement]', privacyStatement);
  };

  return {
    accountTexts: text(
      EConfigurableText.AccountNotificationTextOptInOnSignUp,
      'Opt in to receive notifications about your [BusinessName] account.',
    ),
    promotionTexts: text(EConfigurableText.PromotionTextOptInOnSignUp, 'Opt in to receive [BusinessName] promotions.'),
    disclaimer: text(
      EConfigurableText.TextOptInDisclaimer,
      'Message frequency varies. Message and data rates may apply. Reply HELP for help or STOP to cancel. [SMS Terms of Service] | [Privacy Statement].',
    ),
  };
}

function fillLink(html: string, placeholder: string, link?: { name?: string | null; url__c?: string | null } | null) {
  if (!link?.name || !link.url__c) return html;
  const anchor = `<a href="${link.url__c}">${link.name}</a>`;
  return html.replaceAll(placeholder, () => anchor);
}
