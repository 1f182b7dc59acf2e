import { useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { Keyboard, type TextInput, View } from 'react-native';
import { compareTexts } from '@/common';
import { useZudTheme } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import {
  EkFormSelectInput,
  EkFormSubmitIconButton,
  EkIconButton,
  FormComponent,
  FormRow,
  useGetDeviceType,
} from '@/ui';

interface Coordinates {
  latitude: string;
  longitude: string;
}

/** Takes coordinates, or those of a site. */
export function OverrideLocationForm({ onClose }: { onClose: () => void }) {
  const { colors } = useZudTheme();
  const { handleOverrideUserCoordinates } = useLocationContext();
  const longitudeInput = useRef<TextInput>(null);

  const save = ({ latitude, longitude }: Coordinates) => {
    handleOverrideUserCoordinates({ latitude: Number(latitude), longitude: Number(longitude) });
    onClose();
  };

  return (
    <FormComponent>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 8 }}>
        <EkIconButton icon="close" iconColor={colors.primary} accessibilityLabel="Close" onPress={onClose} />
        <EkFormSubmitIconButton<Coordinates>
          icon="content-save"
          iconColor={colors.primary}
          accessibilityLabel="Save"
          checkIsDirty={false}
          submitFormAction={save}
        />
      </View>
      <SitePicker />
      <FormRow>
        <FormRow.Input
          name="latitude"
          label="Latitude"
          icon="map-marker"
          placeholder="50"
          keyboardType="numbers-and-punctuation"
          rules={DEGREES}
          handleInputSubmit={() => longitudeInput.current?.focus()}
        />
        <FormRow.Input
          ref={longitudeInput}
          name="longitude"
          label="Longitude"
          icon="map-marker-outline"
          placeholder="50"
          keyboardType="numbers-and-punctuation"
          rules={DEGREES}
          handleInputSubmit={Keyboard.dismiss}
        />
      </FormRow>
    </FormComponent>
  );
}

const DEGREES = {
  required: 'Required',
  validate: (text: string) => (text.trim() !== '' && Number.isFinite(Number(text))) || 'This is no number',
};

/** A site fills in its coordinates. */
function SitePicker() {
  const { colors } = useZudTheme();
  const { width } = useGetDeviceType();
  const { locationsWithDistance } = useLocationContext();
  const { setValue } = useFormContext();

  const jumpTo = (id: unknown) => {
    const site = locationsWithDistance.find(location => location.id === id);
    if (!site) return;
    const options = { shouldValidate: true, shouldDirty: true };
    setValue('latitude', String(site.geolocation__latitude__s), options);
    setValue('longitude', String(site.geolocation__longitude__s), options);
  };

  return (
    <EkFormSelectInput
      name="site"
      label="Jump to a car wash location..."
      iconColor={colors.primary}
      items={locationsWithDistance
        .map(site => ({ label: shorten(site, Math.round(width / 10)), value: site.id }))
        .sort((one, other) => compareTexts(one.label, other.label))}
      handleChange={jumpTo}
    />
  );
}

function shorten({ internal_name__c }: Site, length: number) {
  const name = internal_name__c ?? '';
  return name.length > length ? `${name.slice(0, length)}...` : name;
}
