import { View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions } from '@/core';
import { EkText, useGetDeviceType } from '@/ui';

/** Says that the vacuum runs. */
export function ZudEdgeDeviceActivatedIndicator({ text }: { text: string }) {
  const width = Math.min(useGetDeviceType().width - 48, 400);
  return (
    <View style={{ width, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 10 }}>
      <View style={{ width: '25%', height: 100 }}>
        <EkLoadingScreen animationKey={ELoaderOptions.Success} loop={false} />
      </View>
      <EkText size={24} style={{ flexShrink: 1 }}>
        {text}
      </EkText>
    </View>
  );
}
