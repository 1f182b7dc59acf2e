import { ScrollView, StyleSheet, View } from 'react-native';
import { EkRichText, useGetDeviceType, ZudActionButtonFooter, ZudImage, ZudPage } from '@/ui';

interface RetentionOfferLayoutProps {
  image: string | null | undefined;
  /** HTML. */
  description: string | null | undefined;
  acceptButtonText: string;
  declineButtonText: string;
  abortButtonText: string;
  onAccept: () => unknown;
  onDecline: () => unknown;
  onAbort: () => unknown;
  loading: boolean;
}

export function RetentionOfferLayout({
  image,
  description,
  acceptButtonText,
  declineButtonText,
  abortButtonText,
  onAccept,
  onDecline,
  onAbort,
  loading,
}: RetentionOfferLayoutProps) {
  const { isTablet } = useGetDeviceType();
  const secondary = { mode: 'secondary-action-outlined', disabled: loading };
  return (
    <ZudPage
      footer={{
        children: (
          <ZudActionButtonFooter
            flexDirection={isTablet ? 'row' : 'column'}
            actions={[
              {
                label: acceptButtonText,
                mode: 'principal-action',
                loading,
                disabled: loading,
                onPress: onAccept,
              },
              { ...secondary, label: declineButtonText, onPress: onDecline },
              { ...secondary, label: abortButtonText, onPress: onAbort },
            ]}
          />
        ),
      }}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {image && <ZudImage uri={image} aspectRatio={2} resizeMode="cover" borderRadius="none" />}
        <View style={styles.description}>
          <EkRichText html={description} />
        </View>
      </ScrollView>
    </ZudPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  description: { padding: 20 },
});
