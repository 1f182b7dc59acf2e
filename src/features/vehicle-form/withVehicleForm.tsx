import { withProviders } from '@/ui';
import { EvoxDataProvider } from './data/EvoxDataProvider';
import { VehicleFormProvider } from './state/VehicleFormProvider';
import { VehicleFormNavigator } from './VehicleFormNavigator';

/**
 * Gives a flow a vehicle form of its own, which goes with it: a form below keeps what it holds. The flow's navigator has
 * the `VEHICLE_FORM_ROUTE`, so that the lists which open over the form belong to it too.
 */
export const withVehicleForm = withProviders(EvoxDataProvider, VehicleFormProvider);

export const VEHICLE_FORM_ROUTE = {
  name: 'VehicleForm',
  component: VehicleFormNavigator,
  options: { headerShown: false, animation: 'slide_from_right' },
} as const;
