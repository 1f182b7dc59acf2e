import { StyleSheet, View } from 'react-native';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { Message } from '@/customer/routes/Message';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EkChevronRight, ZudImage, ZudText, ZudTouchableOverlay } from '@/ui';
import { getTimeSent } from './getTimeSent';

interface MessageListItemProps {
  message: Message;
  logo: { uri?: string | null };
  messageRead: boolean;
}

export function MessageListItem({ message, logo, messageRead }: MessageListItemProps) {
  const { subject, subTitle, messageContentId } = message;
  const { colors } = useZudTheme();
  const navigation = useRootNavigation();

  const navToMessage = () =>
    navigation.navigate(ERootScreens.MessagesRoot, {
      screen: 'MessageDetail',
      params: { subject: subject ?? '', messageContentId },
    });

  const timeSent = getTimeSent(message.sentDate);
  const description = [messageRead ? '' : 'Unread', subject, subTitle, timeSent].filter(Boolean).join(', ');

  return (
    <ZudTouchableOverlay accessibilityLabel={description} onPress={navToMessage}>
      <View style={styles.row}>
        <ZudImage uri={logo.uri} width={LOGO.width} height={LOGO.height} resizeMode="contain" borderRadius="sm" />
        <View style={styles.texts}>
          <ZudText.BodyMd fontWeight="bold" color="primary">
            {subject}
          </ZudText.BodyMd>
          {subTitle ? (
            <ZudText.BodySm fontWeight="bold" color="black">
              {subTitle}
            </ZudText.BodySm>
          ) : null}
        </View>
        <View style={styles.end}>
          <ZudText.BodyXsm color={messageRead ? 'grayDark' : 'primary'}>{timeSent}</ZudText.BodyXsm>
          <EkChevronRight color={messageRead ? colors.gray : colors.accent} />
        </View>
      </View>
    </ZudTouchableOverlay>
  );
}

const LOGO = { width: 120, height: 100 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingRight: 8 },
  texts: { flex: 1, gap: 4 },
  end: { alignItems: 'flex-end' },
});
