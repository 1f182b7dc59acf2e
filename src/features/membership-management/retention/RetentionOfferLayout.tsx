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
  isAccepting: boolean;
  isDeclining: boolean;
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
  isAccepting,
  isDeclining,
}: RetentionOfferLayoutProps) {
  const { isTablet } = useGetDeviceType();
  const disabled = isAccepting || isDeclining;
  const secondary = { mode: 'secondary-action-outlined', disabled };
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
                loading: isAccepting,
                disabled,
                onPress: onAccept,
              },
              { ...secondary, label: declineButtonText, loading: isDeclining, onPress: onDecline },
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
