import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EkErrorModal, EkRichText, useGetDeviceType, ZudButton } from '@/ui';
import type { TextPage } from './Popup';
import { PopupCover } from './PopupCover';
import { runPageAction, type TextPageActions } from './runPageAction';

interface EkTextPopupPageViewProps extends TextPageActions {
  page: TextPage;
  onClose: () => void;
  children?: ReactNode;
}

export function EkTextPopupPageView({ page, onClose, children, ...actions }: EkTextPopupPageViewProps) {
  const { height } = useGetDeviceType();
  const [error, setError] = useState<string>();
  const { image_url, popup_text, button_text, button_action_type } = page;

  return (
    <View>
      {image_url ? <PopupCover uri={image_url} /> : null}
      <ScrollView
        bounces={false}
        nestedScrollEnabled
        style={{ flexGrow: 0, maxHeight: TEXT_HEIGHT_SHARE * height }}
        contentContainerStyle={[styles.content, !image_url && styles.belowCloseButton]}
      >
        <EkRichText html={popup_text} />
        {button_action_type && button_text ? (
          <View style={styles.button}>
            <ZudButton
              buttonType="filled"
              colorType="accent"
              fullWidth
              label={button_text}
              onPress={() => runPageAction(page, actions, setError)}
            />
          </View>
        ) : null}
        {children}
      </ScrollView>
      <EkErrorModal
        visible={error !== undefined}
        message={error || 'Please contact support if this issue persists'}
        onDismiss={() => {
          setError(undefined);
          onClose();
        }}
      />
    </View>
  );
}

/** Leaves room for the picture above and for the buttons that turn the pages. */
const TEXT_HEIGHT_SHARE = 0.5;

const styles = StyleSheet.create({
  content: { padding: 20 },
  belowCloseButton: { paddingTop: 48 },
  button: { marginTop: 16 },
});
