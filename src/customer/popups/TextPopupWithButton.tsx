import { StyleSheet, View } from 'react-native';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import type { TextPage } from '@/features/popups/Popup';
import { ZudButton } from '@/ui';
import { TextPopupRendererCustomerApp } from './TextPopupRendererCustomerApp';

interface TextPopupWithButtonProps {
  visible: boolean;
  onClose: () => void;
  rootNav?: RootNavigation;
  page: TextPage;
  buttonText: string;
  /** Runs when the popup has been closed. */
  buttonAction: () => void;
}

export function TextPopupWithButton({ page, buttonText, buttonAction, onClose, ...popup }: TextPopupWithButtonProps) {
  const press = () => {
    onClose();
    buttonAction();
  };

  return (
    <TextPopupRendererCustomerApp {...popup} onClose={onClose} popupPages={[page]}>
      <View style={styles.button}>
        <ZudButton buttonType="filled" colorType="accent" fullWidth label={buttonText} onPress={press} />
      </View>
    </TextPopupRendererCustomerApp>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 16 } });
