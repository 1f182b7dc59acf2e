import { useState } from 'react';
import { EConfigurableText, EIntegrationKeys } from '@/common';
import { useIntegrationContext } from '@/core/integrations/IntegrationContext';
import { navigationRef, outsideNavigate } from '@/core/navigation/navigationRef';
import { formatPhoneNumberNoHashesOrSpaces } from '@/core/phone-formats/formatPhoneNumberNoHashesOrSpaces';
import { useBrandingContext } from '@/core/theme/BrandingContext';
import { useConfigurableText } from '@/core/theme/useConfigurableText';
import { ESupportContactMethods } from './ESupportContactMethods';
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
  // On the way into the app there is no screen yet on which to write a ticket.
  const [canOpenScreens] = useState(() => navigationRef.isReady());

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
      ...LOOKS[ESupportContactMethods.Email],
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
      ...LOOKS[ESupportContactMethods.Text],
      action: writeText,
    });
  }

  if (call) {
    methods.push({
      label: 'Call',
      ...LOOKS[ESupportContactMethods.Call],
      action: call,
    });
  }

  if (canOpenScreens && activeIntegrationsByKey[EIntegrationKeys.Zendesk]) {
    const openTicket = () => {
      closeOpenModal?.();
      outsideNavigate('CreateTicketScreen', { screen: 'CreateTicketScreen' });
    };
    methods.push({
      label: text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket'),
      ...LOOKS[ESupportContactMethods.Zendesk],
      action: openTicket,
    });
  }

  return methods;
}

const LOOKS = {
  [ESupportContactMethods.Email]: {
    icon: 'email',
    iconBackgroundColor: ['#B9DFF2', '#8ACAE9', '#73C0E5', '#44ABDC'],
  },
  [ESupportContactMethods.Text]: {
    icon: 'chat',
    iconBackgroundColor: ['#95F985', '#4DED30', '#26D701', '#3BBE26'],
  },
  [ESupportContactMethods.Call]: {
    icon: 'phone',
    iconBackgroundColor: ['#565B5D', '#3D4142', '#252727', '#000000'],
  },
  [ESupportContactMethods.Zendesk]: {
    icon: 'lifebuoy',
    iconBackgroundColor: ['#d44311', '#d0400f', '#bc3305', '#B33205'],
  },
} satisfies Record<ESupportContactMethods, Pick<ContactMethod, 'icon' | 'iconBackgroundColor'>>;
