import { View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions } from '@/core';
import { EkText } from '@/ui';

export function LoadingVacuumScreen() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <EkText.Bold size={26} role="heading">
        Starting Vacuum
      </EkText.Bold>
      <View style={{ width: '100%', height: 200 }}>
        <EkLoadingScreen animationKey={ELoaderOptions.LoadingDots} />
      </View>
    </View>
  );
}
