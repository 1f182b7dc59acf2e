import { ScrollView, StyleSheet } from 'react-native';
import { ErrorUtility, useOnChange, useZudTheme } from '@/core';
import type { Message } from '@/customer/routes/Message';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkFullWidthImage, EkRichText, EkText, ZudCardBase, ZudContainer, ZudLoadingIndicator } from '@/ui';
import { GoToDealButton } from './GoToDealButton';
import { getTimeSent } from './getTimeSent';
import { useMessagesContext } from './MessagesContext';

/** One message. Whoever opens it has read it. */
export function EkMessageScreen({ messageContentId }: Pick<Message, 'messageContentId'>) {
  const { messages, isLoadingMessages, areMessagesMissing, refreshMessages, readMessage } = useMessagesContext();
  const { goBack } = useRootNavigation();
  const copies = messages?.filter(other => other.messageContentId === messageContentId) ?? [];
  const [message] = copies;
  const isGone = !!messages && !message && !isLoadingMessages;

  useOnChange(() => {
    if (copies.some(({ readDate }) => !readDate)) readMessage(messageContentId);
  }, [message?.messageData.messageId]);

  useOnChange(() => {
    if (!isGone) return;
    ErrorUtility.captureError(new Error(`Cannot find message with content ID: ${messageContentId}`));
    goBack();
  }, [isGone]);

  if (message) return <MessageCard message={message} />;
  return areMessagesMissing ? <SomethingWentWrongScreen retry={refreshMessages} /> : <ZudLoadingIndicator size="lg" />;
}

function MessageCard({ message: { imageUrl, sentDate, subject, subTitle, body, deal } }: { message: Message }) {
  const { colors } = useZudTheme();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ZudCardBase style={styles.card}>
        {imageUrl ? <EkFullWidthImage uri={imageUrl} /> : null}
        <ZudContainer padding={4} gap={2}>
          <EkText size={10} style={[styles.time, { color: colors.grayDark }]}>
            {getTimeSent(sentDate)}
          </EkText>
          <EkText.Bold size={24} accessibilityRole="header" style={{ color: colors.primary }}>
            {subject}
          </EkText.Bold>
          {subTitle ? <EkText.Bold size={18}>{subTitle}</EkText.Bold> : null}
          {/* The editor begins each text with an empty line. */}
          <EkRichText html={body?.replace('<br>', '')} />
          {deal?.active__c && <GoToDealButton deal={deal} />}
        </ZudContainer>
      </ZudCardBase>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, alignItems: 'center' },
  card: { width: '100%', maxWidth: 700 },
  time: { textAlign: 'right' },
});
