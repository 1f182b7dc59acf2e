import { View } from 'react-native';
import { ALL_BAR_CODE_SETTINGS, CodeScanShadedOverlay, ZudScanCamera } from '@/ui';
import { EPromotionCodeModalView } from './EPromotionCodeModalView';
import { type PromoCodeSubmission, submitPromoCode } from './submitPromoCode';

type ScanPromoCodeViewProps = PromoCodeSubmission & {
  /** The camera runs only while this is on. */
  isFocused: boolean;
};

/** Submits what it reads, one code at a time. */
export function ScanPromoCodeView({ isFocused, ...submission }: ScanPromoCodeViewProps) {
  return (
    <View style={{ height: 600 }}>
      <ZudScanCamera
        isFocused={isFocused}
        barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
        permissionsDeniedMessage="Allow access in app settings to scan QR and Bar code"
        onDataScanned={code => submitPromoCode(code, submission)}
        cameraContent={
          <CodeScanShadedOverlay
            header="Center promo code in green box and scan"
            actions={[
              {
                label: 'Enter Code Manually',
                mode: 'secondary-action-outlined',
                isWide: false,
                onPress: () => submission.setView(EPromotionCodeModalView.EnterManually),
              },
            ]}
          />
        }
      />
    </View>
  );
}
