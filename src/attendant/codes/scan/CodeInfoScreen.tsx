import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { useZudTheme, type ZudColorKey } from '@/core';
import { EkText, Icon, useGetDeviceType, ZudButtonWide, ZudContainer } from '@/ui';

type CodeInfoScreenProps = PropsWithChildren<{
  icon: string;
  iconColor: ZudColorKey;
  headerText: string;
  detailText: string;
  detailText2?: string;
  retryText: string;
  retryAction: () => unknown;
  returnHomeAction: () => unknown;
}>;

/** Says what is the matter with a code. */
export function CodeInfoScreen({
  icon,
  iconColor,
  headerText,
  detailText,
  detailText2,
  retryText,
  retryAction,
  returnHomeAction,
  children,
}: CodeInfoScreenProps) {
  const { isTablet } = useGetDeviceType();
  const { colors } = useZudTheme();
  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        width: '100%',
        maxWidth: 600,
        alignSelf: 'center',
        justifyContent: 'space-between',
        padding: 24,
        gap: 24,
      }}
    >
      <ZudContainer alignItems="center" gap={4}>
        <Icon name={icon} iconColor={colors[iconColor]} size={isTablet ? 150 : 75} />
        <EkText.Bold role="heading" size={24} style={{ textAlign: 'center' }}>
          {headerText}
        </EkText.Bold>
        <EkText style={{ textAlign: 'center' }}>{detailText}</EkText>
        {detailText2 && <EkText style={{ textAlign: 'center' }}>{detailText2}</EkText>}
        {children}
      </ZudContainer>
      <ZudContainer gap={4}>
        <ZudButtonWide buttonType="filled" colorType="accent" label={retryText} onPress={retryAction} />
        <ZudButtonWide buttonType="outlined" colorType="primary" label="Return Home" onPress={returnHomeAction} />
      </ZudContainer>
    </ScrollView>
  );
}
