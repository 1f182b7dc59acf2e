import { Pressable } from 'react-native';
import { getTown } from '@/common';
import { TEST_IDS } from '@/core';
import { OldZudIconButton, ZudCard, ZudContainer, ZudDivider, ZudText, ZudTouchableRipple } from '@/ui';
import { ComingSoonPill } from './ComingSoonPill';
import { DistanceToUser } from './DistanceToUser';
import { ServicePills } from './ServicePills';
import type { Site, SiteWithDistance } from './Site';
import { useOpenMapsToNavigate } from './useOpenMapsToNavigate';

export type ZudLocationInfoProps = {
  location: SiteWithDistance;
  isLoadingLocation?: boolean;
  isSelected?: boolean;
  showGetDirections?: boolean;
  showRightArrow?: boolean;
  onCardPress?: (location: SiteWithDistance) => unknown;
  testID?: string;
};

export function ZudLocationInfo({
  isSelected = false,
  showGetDirections,
  onCardPress,
  testID,
  ...content
}: ZudLocationInfoProps) {
  return (
    <ZudCard testID={testID} borderRadius="lg" glowConfig={isSelected ? { color: 'accent' } : undefined}>
      {onCardPress ? (
        <ZudTouchableRipple onPress={() => onCardPress(content.location)}>
          <CardContent {...content} />
        </ZudTouchableRipple>
      ) : (
        <CardContent {...content} />
      )}
      {/* Screen readers can't reach a link inside of a button. */}
      {showGetDirections && <GetDirections location={content.location} />}
    </ZudCard>
  );
}

type CardContentProps = Omit<ZudLocationInfoProps, 'isSelected' | 'showGetDirections' | 'onCardPress' | 'testID'>;

function CardContent({ location, isLoadingLocation, showRightArrow }: CardContentProps) {
  const services = getServices(location);
  return (
    <ZudContainer flexDirection="row" padding={3} gap={3}>
      <ZudContainer flex={1} gap={1}>
        <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
          <ZudText.BodyMd
            fontWeight="bold"
            color="black"
            numberOfLines={2}
            ellipsizeMode="tail"
            style={{ flexShrink: 1 }}
          >
            {location.name}
          </ZudText.BodyMd>
          <ZudContainer flexDirection="row" alignItems="center" gap={2}>
            {location.coming_soon__c && <ComingSoonPill />}
            <DistanceToUser location={location} isLoading={isLoadingLocation} />
          </ZudContainer>
        </ZudContainer>
        {[location.street1__c, getTown(location)].filter(Boolean).map(line => (
          <ZudText.BodySm key={line} color="grayDark">
            {line}
          </ZudText.BodySm>
        ))}
        {services.length > 0 && <ServicePills services={services} />}
      </ZudContainer>
      {showRightArrow && (
        <ZudContainer flexDirection="row" alignItems="center" gap={2}>
          <ZudDivider vertical />
          <OldZudIconButton name="chevron-right" color="accentText" />
        </ZudContainer>
      )}
    </ZudContainer>
  );
}

const getServices = ({ locationServices }: Site) =>
  (locationServices ?? []).flatMap(({ service }) => (service?.active && service.value) || []);

function GetDirections({ location }: { location: Site }) {
  const { openMapsToNavigate } = useOpenMapsToNavigate();
  return (
    <Pressable
      testID={TEST_IDS.LocationCard_Pressable}
      accessibilityRole="link"
      onPress={() => openMapsToNavigate(location)}
      hitSlop={12}
      style={{ alignSelf: 'flex-end', paddingHorizontal: 12, paddingBottom: 12 }}
    >
      <ZudText.BodySm testID={TEST_IDS.LocationCard_EkTextBold_GetDirections}>Get Directions</ZudText.BodySm>
    </Pressable>
  );
}
