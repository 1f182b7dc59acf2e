import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { type MobileUser, useConfigurableText, useZudTheme } from '@/core';
import { EkSwitch, EkText } from '@/ui';
import { TwilioOptInMessage } from './TwilioOptInMessage';
import { type NotificationPreference, useSaveNotificationPreferences } from './useSaveNotificationPreferences';

export function NotificationPreferencesForm({ user }: { user: MobileUser }) {
  const { isOn, saveUserPreference } = useSaveNotificationPreferences(user);
  const text = useConfigurableText();

  const renderSwitch = (key: NotificationPreference, label: string) => (
    <EkSwitch value={isOn(key)} label={label} onChange={value => saveUserPreference({ key, value })} />
  );

  return (
    <>
      <Section title={text(EConfigurableText.AccountNotificationPreferences, 'Account Notifications')}>
        {renderSwitch('receive_account_texts', 'Text Messages')}
        {renderSwitch('receive_account_emails', 'Emails')}
        {renderSwitch('receive_subscription_receipt_emails', 'Subscription Payment Receipt Emails')}
      </Section>
      <Section title={text(EConfigurableText.MarketingCommunicationPreferences, 'Marketing Communications')}>
        {renderSwitch('receive_promotion_texts', 'Text Messages')}
        {renderSwitch('receive_promotion_emails', 'Emails')}
        <TwilioOptInMessage phoneNumber={user.phone_number__c} />
      </Section>
    </>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const { colors } = useZudTheme();
  return (
    <View style={[styles.section, { borderColor: colors.grayLight }]}>
      <View role="group" aria-label={title} style={styles.column}>
        <EkText.Bold role="heading" size={16}>
          {title}
        </EkText.Bold>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: 15, borderTopWidth: 1 },
  // On tablets a switch would else be far from its label.
  column: { maxWidth: 600, gap: 12 },
});
