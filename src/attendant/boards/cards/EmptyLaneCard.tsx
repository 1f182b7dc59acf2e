import { ZudButtonBase, ZudCardImageWithPill, ZudText } from '@/ui';

interface EmptyLaneCardProps {
  lane: { display_name: string };
  /** Brings a car here. */
  handleCapture: () => unknown;
  /** Whether the car is known already, and only has to be put on the lane. */
  interiorSession?: boolean;
}

export function EmptyLaneCard({ lane, handleCapture, interiorSession = false }: EmptyLaneCardProps) {
  return (
    <ZudCardImageWithPill
      width="sm"
      headerLeft={
        <ZudText.BodySm fontWeight="bold" color="info">
          {lane.display_name.toUpperCase()}
        </ZudText.BodySm>
      }
      footerLeft={
        <ZudText.BodySm fontWeight="bold" color="info" numberOfLines={1}>
          No Vehicle
        </ZudText.BodySm>
      }
      noImageOverlay={
        <ZudButtonBase
          size="sm"
          colorType="primary"
          onPress={handleCapture}
          {...(interiorSession ? { label: 'Add Vehicle', iconLeft: 'plus' } : { label: 'Capture', iconLeft: 'camera' })}
          accessibilityLabel={`${interiorSession ? 'Add Vehicle' : 'Capture'}, ${lane.display_name}`}
        />
      }
    />
  );
}
