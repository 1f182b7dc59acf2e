import {
  _CUSTOM_ITEMS_BODY,
  _CUSTOM_ITEMS_BODY_LOOKUP_MAP,
  _CUSTOM_ITEMS_COLOR,
} from '@/features/vehicle-form/customVehicleItems';
import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { VehicleFormCustomInput } from '@/features/vehicle-form/sheets/VehicleFormCustomInput';
import { useVehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import { useVehicleFormCustomOptions } from './useVehicleFormCustomOptions';
import { useVehicleFormNavigation } from './useVehicleFormNavigation';
import { useVehicleFormOptions } from './useVehicleFormOptions';
import { VehicleFormOptionsList } from './VehicleFormOptionsList';

export const VehicleFormYearsList = () => <ListWithTypedEntry field="year" />;
export const VehicleFormMakesList = () => <ListWithTypedEntry field="make" />;
export const VehicleFormModelsList = () => <ListWithTypedEntry field="model" />;

function ListWithTypedEntry({ field }: { field: 'year' | 'make' | 'model' }) {
  const nav = useVehicleFormRoutes();
  const openCustomInput = useVehicleFormBottomSheet(<VehicleFormCustomInput field={field} nav={nav} />);
  return <VehicleFormOptionsList options={useVehicleFormOptions({ field, afterSelectCustom: openCustomInput })} />;
}

export function VehicleFormBodiesList() {
  const { navigation } = useVehicleFormNavigation();
  const rows = useVehicleFormOptions({
    field: 'body',
    afterSelectCustom: () => navigation.navigate(EVehicleFormRouteName.BodiesCustom),
    getCustomLabel: entry => _CUSTOM_ITEMS_BODY_LOOKUP_MAP[entry]?.label,
  });
  return <VehicleFormOptionsList options={rows} />;
}

export function VehicleFormColorsList() {
  const { navigation } = useVehicleFormNavigation();
  const rows = useVehicleFormOptions({
    field: 'color',
    afterSelectCustom: () => navigation.navigate(EVehicleFormRouteName.ColorsCustom),
  });
  return <VehicleFormOptionsList options={rows} />;
}

export function VehicleFormBodiesCustomList() {
  return <VehicleFormOptionsList options={useVehicleFormCustomOptions('body', _CUSTOM_ITEMS_BODY)} />;
}

export function VehicleFormColorsCustomList() {
  return <VehicleFormOptionsList options={useVehicleFormCustomOptions('color', _CUSTOM_ITEMS_COLOR)} />;
}
