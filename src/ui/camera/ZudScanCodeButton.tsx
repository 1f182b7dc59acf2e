import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { ZudIconButton, type ZudIconButtonProps } from '@/ui/buttons/ZudIconButton';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudModal } from '@/ui/modal/ZudModal';
import { ALL_BAR_CODE_SETTINGS } from './scanSettings';
import { ZudScanCamera } from './ZudScanCamera';

export type ZudScanCodeButtonProps = Partial<Omit<ZudIconButtonProps, 'icon' | 'onPress'>> & {
  /** Gets one code for each opening of the scanner. */
  onScan: (code: string) => void;
  /** Drawn over the camera's picture. */
  overlay?: ReactElement;
};

/** Opens a scanner that closes with the first code it reads. */
export function ZudScanCodeButton({
  onScan,
  overlay,
  buttonType = 'outlined',
  colorType = 'primary',
  size = 'md',
  accessibilityLabel = 'Scan code',
  ...button
}: ZudScanCodeButtonProps) {
  const { height } = useGetDeviceType();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <ZudIconButton
        icon="qrcode-scan"
        buttonType={buttonType}
        colorType={colorType}
        size={size}
        accessibilityLabel={accessibilityLabel}
        onPress={() => setIsOpen(true)}
        {...button}
      />
      <ZudModal visible={isOpen} width="large" header={{ titleText: 'Scan Code', onClose: close }} onDismiss={close}>
        <ZudContainer padding={4}>
          <View style={{ height: 0.7 * height, overflow: 'hidden' }}>
            <ZudScanCamera
              barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
              permissionsDeniedMessage="Allow access in app settings to scan code"
              isFocused={isOpen}
              cameraContent={overlay}
              onDataScanned={code => {
                close();
                onScan(code);
              }}
            />
          </View>
        </ZudContainer>
      </ZudModal>
    </>
  );
}
