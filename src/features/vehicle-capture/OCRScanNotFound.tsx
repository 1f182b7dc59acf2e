import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { EkText, Icon, ZudButtonWide } from '@/ui';
import { EOCRScanScreens, useOCRScanFlowContext } from './OCRScanFlowContext';

export interface OCRScanNotFoundProps {
  leaveOCRScanFlowText: string;
  onLeaveOCRScanFlow: () => unknown;
  hideManualEntryOnNotFound?: boolean;
}

export function OCRScanNotFound({
  leaveOCRScanFlowText,
  onLeaveOCRScanFlow,
  hideManualEntryOnNotFound = false,
}: OCRScanNotFoundProps) {
  const { itemName, scannedValue, errorMessage, ocrScanNavigate } = useOCRScanFlowContext();
  const { colors } = useZudTheme();

  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 }}>
      <Icon name="alert" size={100} iconColor={colors.error} />
      <EkText.Bold accessibilityLiveRegion="polite" size={20} style={{ color: colors.errorText, textAlign: 'center' }}>
        {errorMessage || `Vehicle info not found for ${itemName} ${scannedValue}`}
      </EkText.Bold>
      <View style={{ width: '80%', maxWidth: 500, gap: 10 }}>
        <ZudButtonWide colorType="primary" label={leaveOCRScanFlowText} onPress={onLeaveOCRScanFlow} />
        {!hideManualEntryOnNotFound && (
          <ZudButtonWide
            buttonType="outlined"
            colorType="primary"
            label={`Re-Enter ${itemName}`}
            onPress={() => ocrScanNavigate(EOCRScanScreens.ManuallyEnter)}
          />
        )}
      </View>
    </View>
  );
}
