import type { ImageResizeMode } from 'react-native';
import { useGetDeviceType, ZudContainer, ZudIconButton, ZudPillWithText, ZudText } from '@/ui';
import { Photo } from './Photo';

export interface VehicleDetailsCardBodyProps {
  image?: string | null;
  imageResizeMode?: ImageResizeMode;
  make?: string | null;
  model?: string | null;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  rfidValue?: string | null;
  rfidLabel?: string;
  showFixVehicleButton?: boolean;
  onEditPress?: () => void;
}

/** By what staff know the car again. */
export function VehicleDetailsCardBody({
  image,
  imageResizeMode,
  make,
  model,
  licensePlateState,
  licensePlateNumber,
  rfidValue,
  rfidLabel,
  showFixVehicleButton = false,
  onEditPress,
}: VehicleDetailsCardBodyProps) {
  const { isTablet } = useGetDeviceType();

  return (
    <ZudContainer flexDirection={isTablet ? 'row' : 'column'} padding={4} gap={4}>
      <Photo
        uri={image}
        width={isTablet ? 200 : undefined}
        aspectRatio={PHOTO_RATIO}
        resizeMode={imageResizeMode}
        accessibilityLabel="Vehicle card image thumbnail"
      />
      <ZudContainer flex={isTablet ? 1 : undefined} flexDirection="row" gap={2}>
        <ZudContainer flex={1} gap={2}>
          <ZudContainer>
            <ZudText.BodySm color="info">{write(make, 'Unknown Make')}</ZudText.BodySm>
            <ZudText.BodyLg fontWeight="bold" color="text" numberOfLines={1}>
              {write(model, 'Unknown Model')}
            </ZudText.BodyLg>
          </ZudContainer>
          <ZudContainer flexDirection="row" flexWrap="wrap" gap={2}>
            <ZudPillWithText
              text={[licensePlateState, licensePlateNumber || 'UNKNOWN'].filter(Boolean).join(' ')}
              colorType="info"
              shade="light"
              size="md"
            />
            {rfidValue && (
              <ZudPillWithText text={`${rfidLabel}: ${rfidValue}`} colorType="info" shade="light" size="md" />
            )}
          </ZudContainer>
        </ZudContainer>
        {showFixVehicleButton && (
          <ZudIconButton
            icon="pencil"
            buttonType="outlined"
            colorType="primary"
            size="sm"
            accessibilityLabel="Edit vehicle"
            onPress={onEditPress}
          />
        )}
      </ZudContainer>
    </ZudContainer>
  );
}

const PHOTO_RATIO = 5 / 3;

/** Some records hold the word in place of nothing. */
const write = (name: string | null | undefined, fallback: string) =>
  name && name !== 'undefined' ? name.toUpperCase() : fallback;
