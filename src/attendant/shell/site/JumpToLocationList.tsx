import { useWindowDimensions } from 'react-native';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { ZudModalListWithSearch } from '@/ui';
import { useAttendantLocationOverride } from './AttendantLocationOverrideContext';

const WIDTH_OF_A_LETTER = 11;

export function JumpToLocationList({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { locations } = useLocationContext();
  const { manaullySetLocation } = useAttendantLocationOverride();
  const { width } = useWindowDimensions();

  return (
    <ZudModalListWithSearch
      visible={visible}
      onClose={onClose}
      items={describeSites(locations, Math.round(width / WIDTH_OF_A_LETTER))}
      onClick={({ id }) => {
        manaullySetLocation(locations.find(({ external_id__c }) => external_id__c === id));
        onClose();
      }}
      inputPlaceHodler="Search Location"
      noResultsText="No locations found"
      headerTextTablet="Jump to a Location"
    />
  );
}

/** By the names that staff know, which some sites lack. */
export function describeSites(sites: Site[], longest: number) {
  return sites
    .map(({ external_id__c, internal_name__c, name }) => {
      const full = internal_name__c || name || external_id__c;
      const label = full.length > longest ? `${full.slice(0, longest)}...` : full;
      return { id: external_id__c, label, textColor: 'primary' as const };
    })
    .sort((one, other) => one.label.localeCompare(other.label));
}
