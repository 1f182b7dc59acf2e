import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useConfigurableText, useOnChange, useZudThemeContext } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useWish } from '@/customer/wash-tab/useWish';
import { EkLocationsList } from '@/features/locations/EkLocationsList';
import { HiddenPositionNote } from '@/features/locations/HiddenPositionNote';
import { useLocationContext } from '@/features/locations/LocationContext';
import { NeedAssistanceMenu } from '@/features/support/NeedAssistanceMenu';
import { EkInformationalPageView, EkTitle, useAction, ZudButtonWide } from '@/ui';

/** For customers who are at no site: they look again, or see how to get to one. */
export function EkLocationNotFoundScreen() {
  const text = useConfigurableText();
  const navigation = useRootNavigation();
  const { hiddenPosition } = useLocationContext();
  const listTitle = text(EConfigurableText.LocationListTitle);

  return (
    <EkInformationalPageView>
      <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 16 }}>
        {hiddenPosition ? <HiddenPositionNote reason={hiddenPosition} /> : <NotAtLocation />}
        <RetryButton />
        <NeedAssistanceMenu />
        {listTitle ? (
          <EkTitle testID={TEST_IDS.LocationNotFoundScreen_EkTitle_LocationListTitleDyn} role="heading">
            {listTitle}
          </EkTitle>
        ) : null}
        <EkLocationsList
          take={5}
          onLocationPress={({ id, name }) =>
            navigation.navigate(ERootScreens.LocationsRoot, {
              screen: 'LocationDetails',
              params: { locationName: name, locationId: String(id) },
            })
          }
        />
      </View>
    </EkInformationalPageView>
  );
}

function NotAtLocation() {
  const { images } = useZudThemeContext();
  const image = images[EBrandingImage.NotAtWashLocationImage];
  const text = useConfigurableText();
  return image.uri ? (
    <View style={{ alignItems: 'center' }}>
      <EkAutoScaledImage
        testID={TEST_IDS.LocationNotFoundScreen_EkAutoScaledImage}
        source={image}
        width={300}
        accessibilityLabel={NOT_AT_LOCATION}
      />
    </View>
  ) : (
    <EkTitle
      testID={TEST_IDS.LocationNotFoundScreen_EkTitle_NotAtLocationDyn}
      size={22}
      style={{ lineHeight: 25, textAlign: 'center' }}
    >
      {text(EConfigurableText.NotAtWashLocationMessage, NOT_AT_LOCATION)}
    </EkTitle>
  );
}

const NOT_AT_LOCATION =
  "We're sorry, it doesn't look like you're close enough to a wash location. Please try again when you are at one of our locations.";

/** Looks for a site around the customer once more, and starts the tab over when there is one. */
function RetryButton() {
  const { currentLocation, refreshLocations, refreshUserLocation } = useLocationContext();
  const wish = useWish();
  const [lastLook, setLastLook] = useState<object>();

  const look = useAction(async () => {
    await Promise.all([refreshLocations(), refreshUserLocation()]);
    setLastLook({});
  });
  useOnChange(() => {
    if (lastLook && currentLocation) openWashTab('Initial', wish);
  }, [lastLook]);

  return (
    <View style={{ height: 44, alignItems: 'center', justifyContent: 'center' }}>
      {look.isBusy ? (
        <ActivityIndicator testID={TEST_IDS.LocationNotFoundScreen_ActivityIndicator} accessibilityLabel="Loading" />
      ) : (
        <View style={{ width: '100%', maxWidth: 300 }}>
          <ZudButtonWide
            testID={TEST_IDS.LocationNotFoundScreen_EkFlexButton_Retry}
            size="sm"
            label="Retry"
            onPress={look.run}
          />
        </View>
      )}
    </View>
  );
}
