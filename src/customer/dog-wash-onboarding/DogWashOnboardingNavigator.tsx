import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getMenuScreenOptions } from '@/ui';
import { DogWashOnboardingScreen } from './DogWashOnboardingScreen';

export function DogWashOnboardingNavigator() {
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.DogWashOnboardingRoot, useZudTheme())}>
      <Stack.Screen
        name="DogWashOnboarding"
        component={DogWashOnboardingScreen}
        options={{ title: 'Your First Dog Wash' }}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<{ DogWashOnboarding: undefined }>();
