import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EkModal, EkSwiper } from '@/ui';
import { EkTextPopupPageView } from './EkTextPopupPageView';
import type { TextPage } from './Popup';
import type { TextPageActions } from './runPageAction';

interface EkTextPopupProps extends TextPageActions {
  visible: boolean;
  onClose: () => void;
  popupPages?: TextPage[] | null;
  /** Shown below the text where there is one page only. */
  children?: ReactNode;
}

/** The pages that a tenant has written, one at a time. */
export function EkTextPopup({ visible, onClose, popupPages, children, ...actions }: EkTextPopupProps) {
  const [firstPage, ...otherPages] = popupPages ?? [];
  if (!firstPage) return null;

  return (
    <EkModal visible={visible} onDismiss={onClose} onClose={onClose} modalStyles={styles.box}>
      {otherPages.length ? (
        <EkSwiper
          items={[firstPage, ...otherPages]}
          renderItem={page => <EkTextPopupPageView {...actions} page={page} onClose={onClose} />}
        />
      ) : (
        <EkTextPopupPageView {...actions} page={firstPage} onClose={onClose}>
          {children}
        </EkTextPopupPageView>
      )}
    </EkModal>
  );
}

const styles = StyleSheet.create({ box: { padding: 0 } });
