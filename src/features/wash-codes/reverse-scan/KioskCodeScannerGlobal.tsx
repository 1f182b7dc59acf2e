import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import {
  CODE_128_AND_QR_SCAN_SETTINGS,
  CodeScanDottedOverlay,
  EkRichText,
  ZudButton,
  ZudScanCameraWithContainer,
  ZudText,
} from '@/ui';
import { useReverseScan } from './useReverseScan';

type KioskCodeScannerGlobalProps = {
  code: WashCode;
  /** Back to the code. */
  handleGoBack: () => void;
  /** Leaves the code once it was used. */
  handleNavOnClose: () => unknown;
};

/** Scans the code on a kiosk, which then gets the customer's. */
export function KioskCodeScannerGlobal({ code, handleGoBack, handleNavOnClose }: KioskCodeScannerGlobalProps) {
  const text = useConfigurableText();
  const info = text(EConfigurableText.ReverseScanScreenInfo);
  const { handleScan, isVisible } = useReverseScan({ handleNavOnClose });

  return (
    <View style={styles.screen}>
      {!isVisible && (
        <ZudScanCameraWithContainer
          barcodeScannerSettings={CODE_128_AND_QR_SCAN_SETTINGS}
          permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
          onDataScanned={scannedText => handleScan(code.external_id__c, scannedText)}
          cameraContent={
            <>
              <View style={styles.texts}>
                <ZudText.H1_Old color="white" align="center">
                  {text(EConfigurableText.ReverseScanScreenHeader, 'Scan the Kiosk', info && 'mayBeEmpty')}
                </ZudText.H1_Old>
                <EkRichText html={info} />
              </View>
              <CodeScanDottedOverlay
                size="smallQr"
                actionButton={
                  <ZudButton
                    buttonType="outlined"
                    colorType="accent"
                    label={text(EConfigurableText.ReverseScanScreenCancelButton, 'Back to My Code')}
                    onPress={handleGoBack}
                  />
                }
              />
            </>
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  texts: { position: 'absolute', top: '10%', width: '100%', paddingHorizontal: 24, zIndex: 1 },
});
