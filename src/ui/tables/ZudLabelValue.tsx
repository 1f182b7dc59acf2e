import type { ReactNode } from 'react';
import { TEST_IDS } from '@/core';
import { ZudHelperText } from '@/ui/inputs/ZudHelperText';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudLabelValueSkeleton } from './ZudLabelValueSkeleton';

export type ZudLabelValueDetail = {
  label: string;
  value?: ReactNode;
  /** Says what is wrong with the value. */
  helperText?: string;
  loading?: boolean;
};

export function ZudLabelValue({ label, value, helperText, loading = false }: ZudLabelValueDetail) {
  return (
    <ZudContainer
      testID={TEST_IDS.ZudLabelValue_ZudContainer_Ancestor}
      flexDirection="row"
      justifyContent="space-between"
    >
      {loading ? (
        <ZudLabelValueSkeleton />
      ) : (
        <ZudContainer flexShrink={1}>
          <ZudText.CaptionMd fontWeight="bold" color="primaryDark" textTransform="uppercase">
            {label}
          </ZudText.CaptionMd>
          <ZudContainer flexDirection="row" flexWrap="wrap" alignItems="center" gap={2}>
            {typeof value === 'object' ? value : <ZudText.BodySm color="info">{value}</ZudText.BodySm>}
            {helperText && <ZudHelperText type="error" message={helperText} />}
          </ZudContainer>
        </ZudContainer>
      )}
    </ZudContainer>
  );
}
