import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useZudTheme } from '@/core';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { useAppPreviewState } from '@/customer/sign-in/AppPreviewState';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { EkSeparator, EkWizardHeaderRight, getEkDefaultScreenOptions, Tab, Tabs, ZudButton } from '@/ui';
import { ApAboutUs } from './ApAboutUs';
import { ApLocationDetails } from './ApLocationDetails';
import { ApLocations } from './ApLocations';
import { ApServices } from './ApServices';

/** Lets visitors look at the car wash before they sign up. It has screens of its own: the app's come after a sign-in. */
export function AppPreviewScreen() {
  const theme = useZudTheme();

  return (
    <NavigationContainer theme={DefaultTheme}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={PreviewHome} options={{ headerShown: false }} />
        <Stack.Screen
          name="LocationDetails"
          component={ApLocationDetails}
          options={({ route }) => ({
            ...getEkDefaultScreenOptions(theme),
            title: route.params.locationName ?? 'Location Details',
            animation: 'slide_from_bottom',
            headerLeft: () => null,
            headerRight: EkWizardHeaderRight,
          })}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const Stack = createNativeStackNavigator<{
  Home: undefined;
  LocationDetails: LocationsParamList['LocationDetails'];
}>();

function PreviewHome() {
  const [, mergeAppPreview] = useAppPreviewState();
  const [selected, setSelected] = useState(TABS[0]);
  const { Content } = selected;

  return (
    <View style={styles.screen}>
      <PreNavHeader />
      <Tabs value={selected} onChange={setSelected}>
        {TABS.map(tab => (
          <Tab key={tab.label} value={tab} label={tab.label} />
        ))}
      </Tabs>
      <View style={styles.content}>
        <Content />
      </View>
      <EkSeparator />
      <View style={styles.footer}>
        <ZudButton
          size="sm"
          fullWidth
          label="Let's Get Washing"
          onPress={() => mergeAppPreview({ isAppPreview: false })}
        />
      </View>
    </View>
  );
}

const TABS: [PreviewTab, ...PreviewTab[]] = [
  { label: 'Locations', Content: ApLocations },
  { label: 'Services', Content: ApServices },
  { label: 'About Us', Content: ApAboutUs },
];

interface PreviewTab {
  label: string;
  Content: ComponentType;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  content: { flex: 1 },
  footer: { width: '75%', maxWidth: 400, alignSelf: 'center', paddingVertical: 12 },
});
