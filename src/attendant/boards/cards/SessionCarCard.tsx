import type { EUserType } from '@/attendant/sessions/sessionUserType';
import { ZudCardImageWithPill, ZudPillWithText, ZudText } from '@/ui';
import { getUserTypePillStyles } from './getUserTypePillStyles';
import type { useGetSessionCardData } from './useGetSessionCardData';

/** Marks a card as the chosen one, or as one that needs a look. */
export type CardState = 'accent' | 'error';

interface SessionCarCardProps extends Omit<ReturnType<typeof useGetSessionCardData>, 'isGuest'> {
  cardState?: CardState;
  laneName?: string | null;
  /** Names the lane above the picture. */
  showHeader?: boolean;
  userType?: EUserType;
  showRealTimeOfferBadge?: boolean;
}

/** A car at the site, as all boards show it. */
export function SessionCarCard({
  cardState,
  image,
  compressedImage,
  laneName,
  showHeader = false,
  name,
  licensePlateState,
  licensePlateNumber,
  userType,
  planName,
  showRealTimeOfferBadge = false,
}: SessionCarCardProps) {
  const { pillColor, pillText } = getUserTypePillStyles(userType, planName);

  return (
    <ZudCardImageWithPill
      width="sm"
      uri={compressedImage || image || undefined}
      glowConfig={cardState && { color: cardState }}
      badges={[
        ...(showRealTimeOfferBadge ? [OFFER_BADGE] : []),
        {
          key: 'userType',
          text: pillText,
          colorType: pillColor,
          shade: 'medium',
          size: 'sm',
          position: 'absolute',
          positionLocation: { location: 'bottom-left', spacing: 4 },
        },
      ]}
      headerLeft={
        showHeader &&
        laneName && (
          <ZudText.BodySm fontWeight="bold" color="text">
            {laneName.toUpperCase()}
          </ZudText.BodySm>
        )
      }
      footerLeft={
        <ZudText.BodySm fontWeight="bold" color={cardState ?? 'info'} numberOfLines={1} ellipsizeMode="tail">
          {name}
        </ZudText.BodySm>
      }
      footerRight={
        <ZudPillWithText
          text={`${licensePlateState ?? ''} ${licensePlateNumber || 'N/A'}`}
          colorType="info"
          shade="light"
          size="sm"
        />
      }
    />
  );
}

const OFFER_BADGE = {
  key: 'offer',
  text: 'OFFER',
  iconLeft: 'lightning-bolt',
  colorType: 'warning',
  shade: 'medium',
  size: 'sm',
  rounded: true,
  position: 'absolute',
  positionLocation: { location: 'top-right', spacing: 4 },
} as const;
