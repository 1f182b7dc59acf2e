import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { getSpacing } from '@/ui/layout/getSpacing';
import { usePaddingStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';

type ZudHorizontalScrollViewProps = PropsWithChildren<
  Parameters<typeof usePaddingStyles>[0] & Pick<ZudContainerStyleProps, 'gap'> & { label?: string }
>;

export function ZudHorizontalScrollView({ label, children, gap, ...padding }: ZudHorizontalScrollViewProps) {
  return (
    <>
      {label ? <ZudText.P_Old fontWeight="bold">{label}</ZudText.P_Old> : null}
      <ZudContainer paddingTop={2}>
        <ScrollView horizontal contentContainerStyle={[usePaddingStyles(padding), { gap: getSpacing(gap) }]}>
          {children}
        </ScrollView>
      </ZudContainer>
    </>
  );
}
