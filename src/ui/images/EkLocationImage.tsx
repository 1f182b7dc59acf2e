import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getTown } from '@/common';
import { EkAutoScaledImage, TEST_IDS } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkTextBannerBig } from './EkTextBanner';

type EkLocationImageProps = {
  location: PicturedLocation;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

type PicturedLocation = {
  [Field in 'street1__c' | 'city__c' | 'state__c' | 'zip_code__c' | 'image_url__c']?: string | null;
};

/** A site's photo over its address. */
export function EkLocationImage({
  location,
  style,
  testID = TEST_IDS.LocationImage_View_Container,
}: EkLocationImageProps) {
  const { width, height } = useGetDeviceType();
  return (
    <View testID={testID} style={[{ width: '100%', alignItems: 'center' }, style]}>
      {location.image_url__c ? (
        // On a tablet the whole photo would leave no room for what the screen is for.
        <View style={{ maxHeight: height * 0.25, justifyContent: 'center', overflow: 'hidden' }}>
          <EkAutoScaledImage
            testID={TEST_IDS.LocationImage_EkAutoScaledImage}
            source={{ uri: location.image_url__c }}
            width={width}
          />
        </View>
      ) : null}
      <EkTextBannerBig testID={TEST_IDS.LocationImage_EkTextBannerBig}>{formatAddress(location)}</EkTextBannerBig>
    </View>
  );
}

const formatAddress = (location: PicturedLocation) =>
  [location.street1__c, getTown(location)].filter(Boolean).join(', ');
