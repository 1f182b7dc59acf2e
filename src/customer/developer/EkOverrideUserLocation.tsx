import { useState } from 'react';
import { View } from 'react-native';
import { useLocationContext } from '@/features/locations/LocationContext';
import { EkText, ZudButton } from '@/ui';
import { OverrideLocationForm } from './OverrideLocationForm';

/** Lets staff be elsewhere, such as at a site, as far as this app is concerned. */
export function EkOverrideUserLocation() {
  const { overridenUserCoordinates, userLocation, handleOverrideUserCoordinates } = useLocationContext();
  const [isEditing, setIsEditing] = useState(false);

  if (isEditing) return <OverrideLocationForm onClose={() => setIsEditing(false)} />;
  if (overridenUserCoordinates) {
    const { latitude, longitude } = overridenUserCoordinates.coords;
    return (
      <Place
        title="Overriden user coordinates:"
        latitude={latitude}
        longitude={longitude}
        action="Reset user coordinates override"
        onPress={() => handleOverrideUserCoordinates()}
      />
    );
  }
  if (!userLocation) return <EkText>No user location information is available</EkText>;
  const { latitude, longitude } = userLocation.coords;
  return (
    <Place
      title="Current user coordinates:"
      latitude={round(latitude)}
      longitude={round(longitude)}
      action="Override user coordinates"
      onPress={() => setIsEditing(true)}
    />
  );
}

const round = (degrees: number) => degrees.toFixed(2);

interface PlaceProps {
  title: string;
  latitude: number | string;
  longitude: number | string;
  action: string;
  onPress: () => void;
}

function Place({ title, latitude, longitude, action, onPress }: PlaceProps) {
  return (
    <View style={{ gap: 4 }}>
      <EkText.Bold>{title}</EkText.Bold>
      <EkText>latitude: {latitude}</EkText>
      <EkText>longitude: {longitude}</EkText>
      <ZudButton buttonType="outlined" size="sm" fullWidth textTransform="none" label={action} onPress={onPress} />
    </View>
  );
}
