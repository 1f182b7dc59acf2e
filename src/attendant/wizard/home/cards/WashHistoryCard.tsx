import type { WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { formatAddOns, toDisplayDateAndTime } from '@/common';
import { useGetDeviceType, ZudCardWithHeader, ZudContainer, ZudExpandable, ZudImage, ZudText } from '@/ui';

export function WashHistoryCard({ date, washType, addOns, image, locationName }: WashHistoryEntry) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudCardWithHeader headerText={toDisplayDateAndTime(date).toUpperCase()} overflow="hidden">
      <ZudContainer flexDirection="row" alignItems="center" padding={4} gap={4}>
        <ZudExpandable width={isTablet ? 120 : 92} accessibilityLabel="Photo of the wash">
          <ZudImage uri={image} aspectRatio={1} />
        </ZudExpandable>
        <ZudContainer flex={1} gap={1}>
          <ZudText.BodyMd fontWeight="bold" color="text">
            {washType}
          </ZudText.BodyMd>
          <ZudText.BodySm color="info">{locationName}</ZudText.BodySm>
          <ZudText.BodySm color="info">{formatAddOns(addOns, isTablet ? 3 : 2)}</ZudText.BodySm>
        </ZudContainer>
      </ZudContainer>
    </ZudCardWithHeader>
  );
}
