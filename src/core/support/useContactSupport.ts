import { EConfigurableText, EIntegrationKeys } from '@/common';
import { useIntegrationContext } from '@/core/integrations/IntegrationContext';
import { outsideNavigate } from '@/core/navigation/navigationRef';
import { formatPhoneNumberNoHashesOrSpaces } from '@/core/phone-formats/formatPhoneNumberNoHashesOrSpaces';
import { useBrandingContext } from '@/core/theme/BrandingContext';
import { useConfigurableText } from '@/core/theme/useConfigurableText';
import { useNeedsAssistanceContext } from './NeedsAssistanceContext';
import { openContactLink } from './openContactLink';
import { createSupportEmailAddress, writeSupportMessage } from './supportMessages';
import { useCallSupport } from './useCallSupport';
import { useShareToSmsTextMessage } from './useShareToSmsTextMessage';

export interface ContactMethod {
  label: string;
  icon: string;
  iconBackgroundColor: readonly [string, string, string, string];
  action: () => void;
}

/** The ways to reach the tenant's support, in the order in which they are offered. */
export function useContactSupport(closeOpenModal?: () => void): ContactMethod[] {
  const { info } = useBrandingContext();
  const { activeIntegrationsByKey } = useIntegrationContext();
  const { needsAssistanceUser, cancellationSupportData } = useNeedsAssistanceContext();
  const text = useConfigurableText();
  const call = useCallSupport();
  const shareToSms = useShareToSmsTextMessage();

  const methods: ContactMethod[] = [];

  const email = info?.support_email;
  if (email) {
    const writeEmail = () => {
      const body = writeSupportMessage('email', needsAssistanceUser, cancellationSupportData);
      const copyTo = needsAssistanceUser?.email__c ?? '';
      openContactLink(createSupportEmailAddress(email, { businessName: info.name ?? '', copyTo, body }));
    };
    methods.push({
      label: 'Email',
      icon: 'email',
      iconBackgroundColor: ['#B9DFF2', '#8ACAE9', '#73C0E5', '#44ABDC'],
      action: writeEmail,
    });
  }

  const textNumber = info?.support_text_phone_number;
  if (textNumber) {
    const writeText = () =>
      shareToSms(
        formatPhoneNumberNoHashesOrSpaces(textNumber),
        writeSupportMessage('text', needsAssistanceUser, cancellationSupportData),
      );
    methods.push({
      label: 'Text',
      icon: 'chat',
      iconBackgroundColor: ['#95F985', '#4DED30', '#26D701', '#3BBE26'],
      action: writeText,
    });
  }

  if (call) {
    methods.push({
      label: 'Call',
      icon: 'phone',
      iconBackgroundColor: ['#565B5D', '#3D4142', '#252727', '#000000'],
      action: call,
    });
  }

  if (activeIntegrationsByKey[EIntegrationKeys.Zendesk]) {
    const openTicket = () => {
      closeOpenModal?.();
      outsideNavigate('CreateTicketScreen', { screen: 'CreateTicketScreen' });
    };
    methods.push({
      label: text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket'),
      icon: 'lifebuoy',
      iconBackgroundColor: ['#d44311', '#d0400f', '#bc3305', '#B33205'],
      action: openTicket,
    });
  }

  return methods;
}
