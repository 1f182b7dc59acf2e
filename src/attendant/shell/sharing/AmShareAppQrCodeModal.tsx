import { useBrandingContext } from '@/core';
import { ScanCodeText } from '@/features/wash-codes/display/ScanCodeText';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { ZudContainer, ZudModal, ZudText } from '@/ui';

/** Shows a customer who has no app yet where to find it. */
export function AmShareAppQrCodeModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const url = useBrandingContext().info?.onelink_url ?? '';
  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      header={{ titleText: 'Download the App', onClose }}
      padding={4}
      gap={4}
    >
      <ZudText.BodyMd fontWeight="bold" align="center">
        Scan or copy the link below to download the app!
      </ZudText.BodyMd>
      <ZudContainer alignItems="center">
        <QrCode value={url} size={200} />
      </ZudContainer>
      <ScanCodeText value={url} />
    </ZudModal>
  );
}
