import { View } from 'react-native';
import { ZudContainer, ZudFormTextInput, ZudIconButton, ZudSpacer } from '@/ui';
import { toGiftCardCode } from './toGiftCardCode';

type EnterGiftCardCodeProps = { defaultValue?: string; onSubmitLoading: boolean; onScanPress: () => void };

export function EnterGiftCardCode({ defaultValue, onSubmitLoading, onScanPress }: EnterGiftCardCodeProps) {
  return (
    <ZudContainer padding={4} flexDirection="row" alignItems="center" justifyContent="space-between">
      <View style={{ width: '80%' }}>
        <ZudFormTextInput
          name="giftCardCode"
          label="Enter Gift Card Code"
          defaultValue={defaultValue}
          // What is there, typed or scanned, stays.
          watchDefaultValue={false}
          rules={{ required: true, disabled: onSubmitLoading }}
          formatValue={toGiftCardCode}
          autoCapitalize="characters"
        />
      </View>
      <View>
        <ZudSpacer height={8} />
        <ZudIconButton
          icon="qrcode-scan"
          buttonType="outlined"
          colorType="primary"
          size="md"
          accessibilityLabel="Scan gift card"
          disabled={onSubmitLoading}
          onPress={onScanPress}
        />
      </View>
    </ZudContainer>
  );
}
