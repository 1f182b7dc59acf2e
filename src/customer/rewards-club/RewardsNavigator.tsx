import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { RewardsInitialScreen } from './RewardsInitialScreen';

export function RewardsNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Initial" component={RewardsInitialScreen} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<{ Initial: undefined }>();
