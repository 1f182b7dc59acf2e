import { StyleSheet } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { EkModal, EkText, useGetDeviceType, ZudBrandImage, ZudButton } from '@/ui';

/** Says that a ticket couldn't be sent. */
export function ZendeskErrorModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  const text = useConfigurableText();
  const header = text(EConfigurableText.HelpTicketErrorMessageHeader, 'Your ticket was not sent');

  return (
    <EkModal
      visible={visible}
      onDismiss={onDismiss}
      onClose={onDismiss}
      closeButtonProps={{ iconColor: colors.error }}
      modalStyles={{ borderTopWidth: 4, borderColor: colors.error }}
      accessibilityLabel={header}
    >
      <EkText.Bold role="heading" size={20} style={styles.text}>
        {header}
      </EkText.Bold>
      <ZudBrandImage image={EBrandingImage.Error} height={0.2 * height} resizeMode="contain" />
      <EkText size={15} style={[styles.text, { color: colors.errorText }]}>
        {text(EConfigurableText.HelpTicketErrorMessageBody)}
      </EkText>
      <ZudButton buttonType="text" colorType="accent" fullWidth label="Go Back" onPress={onDismiss} />
    </EkModal>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', marginVertical: 12 } });
