import { StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { useBrandingContext, useZudThemeContext } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkList, EkRefreshControl, EmptyViewPlaceholder, ZudLoadingIndicator } from '@/ui';
import { MessageListItem } from './MessageListItem';
import { useMessagesContext } from './MessagesContext';

export function MessagesScreen() {
  const { messages, isLoadingMessages, areMessagesMissing, refreshMessages } = useMessagesContext();
  const logo = useZudThemeContext().images[EBrandingImage.Avatar];
  const business = useBrandingContext().info?.name;

  if (!messages) {
    return areMessagesMissing ? (
      <SomethingWentWrongScreen retry={refreshMessages} />
    ) : (
      <ZudLoadingIndicator size="lg" />
    );
  }
  return (
    <View style={styles.screen}>
      <EkList
        items={messages}
        keyExtractor={({ messageData }) => messageData.messageId}
        refreshControl={<EkRefreshControl refreshing={isLoadingMessages} onRefresh={refreshMessages} />}
        placeholder={
          <EmptyViewPlaceholder
            brandImage={EBrandingImage.Generic}
            title="No Messages Available"
            message={`Check back later to see if there are any new messages${business ? ` from ${business}` : ''}!`}
          />
        }
      >
        {message => <MessageListItem message={message} logo={logo} messageRead={!!message.readDate} />}
      </EkList>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
