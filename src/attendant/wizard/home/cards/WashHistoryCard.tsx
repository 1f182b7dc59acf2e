import type { WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { formatAddOns, toDisplayDateAndTime } from '@/common';
import { useGetDeviceType, ZudCardWithHeader, ZudContainer, ZudText } from '@/ui';
import { Photo } from './Photo';

export function WashHistoryCard({ date, washType, addOns, image, locationName }: WashHistoryEntry) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudCardWithHeader headerText={toDisplayDateAndTime(date).toUpperCase()} overflow="hidden">
      <ZudContainer flexDirection="row" alignItems="center" padding={4} gap={4}>
        <Photo uri={image} width={isTablet ? 120 : 92} aspectRatio={1} accessibilityLabel="Photo of the wash" />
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
