import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { lighten } from '@/common';
import { useZudTheme } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { EkModal } from './EkModal';

type LoadingModalProps = { loading: boolean; text?: string };

export function LoadingModal({ loading, text }: LoadingModalProps) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const backgroundColor = lighten(colors.primary, 0.85);

  return (
    <EkModal
      visible={loading}
      accessibilityLabel={text || 'Loading'}
      modalStyles={{ width: isTablet ? 200 : 170, paddingHorizontal: 10, borderRadius: 10, backgroundColor }}
    >
      <View style={{ width: '100%', alignItems: 'center' }}>
        <ActivityIndicator accessibilityLabel="Loading" size={isTablet ? 60 : 'large'} />
        <ZudSpacer height={20} />
        <ZudText.H6 align="center">{text || 'Loading'}</ZudText.H6>
      </View>
    </EkModal>
  );
}
