import { type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { EVehicleFormRouteName } from './EVehicleFormRouteName';

/** Each app has this route in the stack that holds the screens with the form. */
export type VehicleFormRoute = {
  VehicleForm: NavigatorScreenParams<Record<EVehicleFormRouteName, undefined>>;
};

export type VehicleFormRoutes = ReturnType<typeof useVehicleFormRoutes>;

/** The way from the form to the screens on which parts of it are chosen, and back. */
export const useVehicleFormRoutes = () => useNavigation<NativeStackNavigationProp<VehicleFormRoute>>();
