import { View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { ZudBrandImage, ZudText } from '@/ui';

/** For what the customer's site doesn't sell at present. */
export function SalesDisabledScreen() {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 40,
        padding: 24,
        backgroundColor: colors.surface,
      }}
    >
      <ZudBrandImage image={EBrandingImage.SalesDisabled} width={200} height={200} resizeMode="contain" />
      <ZudText.BodyLg fontWeight="bold" color="black" align="center" style={{ maxWidth: 400 }}>
        {text(
          EConfigurableText.SalesDisabledMessage,
          'Sorry, this location is not currently processing your requested transaction. Contact Customer Support for additional information.',
        )}
      </ZudText.BodyLg>
    </View>
  );
}
