import { useGetDeviceType, ZudCard, ZudContainer, ZudLoadingIndicator, ZudText } from '@/ui';

interface AmScorecardHeroMetricsProps {
  metrics: { label: string; value: string; loading: boolean }[];
}

/** The figures of the day that one looks for first. */
export function AmScorecardHeroMetrics({ metrics }: AmScorecardHeroMetricsProps) {
  // Three of "33.3%" stand side by side on a phone.
  const Value = useGetDeviceType().isTablet ? ZudText.H3 : ZudText.H5;
  return (
    <ZudContainer flexDirection="row" gap={2}>
      {metrics.map(({ label, value, loading }) => (
        <ZudContainer key={label} flex={1}>
          <ZudCard
            fullHeight
            alignItems="center"
            justifyContent="center"
            paddingVertical={3}
            paddingHorizontal={1}
            gap={1}
          >
            {loading ? (
              <ZudLoadingIndicator />
            ) : (
              <Value color="primary" fontWeight="bold" align="center" numberOfLines={1} adjustsFontSizeToFit>
                {value}
              </Value>
            )}
            <ZudText.CaptionSm color="grayDark" align="center">
              {label}
            </ZudText.CaptionSm>
          </ZudCard>
        </ZudContainer>
      ))}
    </ZudContainer>
  );
}
