import { use } from 'react';
import {
  _CUSTOM_ITEMS_BODY,
  _CUSTOM_ITEMS_BODY_LOOKUP_MAP,
  _CUSTOM_ITEMS_COLOR,
} from '@/features/garage/customVehicleItems';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import type { EvoxOption } from '@/features/vehicle-form/data/EvoxOption';
import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { VehicleFormCustomInput } from '@/features/vehicle-form/sheets/VehicleFormCustomInput';
import { useVehicleFormCustomOptions } from './useVehicleFormCustomOptions';
import { useVehicleFormNavigation } from './useVehicleFormNavigation';
import { useVehicleFormOptions } from './useVehicleFormOptions';
import { VehicleFormOptionsList } from './VehicleFormOptionsList';

export function VehicleFormYearsList() {
  return <ListWithTypedEntry field="year" options={use(EvoxDataContext).years} />;
}

export function VehicleFormMakesList() {
  return <ListWithTypedEntry field="make" options={use(EvoxDataContext).makes} />;
}

export function VehicleFormModelsList() {
  return <ListWithTypedEntry field="model" options={use(EvoxDataContext).models} />;
}

function ListWithTypedEntry({ field, options }: { field: 'year' | 'make' | 'model'; options: EvoxOption[] }) {
  const nav = useRootNavigation();
  const openCustomInput = useVehicleFormBottomSheet(<VehicleFormCustomInput field={field} nav={nav} />);
  const rows = useVehicleFormOptions({ field, options, afterSelectCustom: openCustomInput });
  return <VehicleFormOptionsList options={rows} />;
}

export function VehicleFormBodiesList() {
  const { navigation } = useVehicleFormNavigation();
  const rows = useVehicleFormOptions({
    field: 'body',
    options: use(EvoxDataContext).bodies,
    afterSelectCustom: () => navigation.navigate(EVehicleFormRouteName.BodiesCustom),
    getCustomLabel: entry => _CUSTOM_ITEMS_BODY_LOOKUP_MAP[entry]?.label,
  });
  return <VehicleFormOptionsList options={rows} />;
}

export function VehicleFormColorsList() {
  const { navigation } = useVehicleFormNavigation();
  const rows = useVehicleFormOptions({
    field: 'color',
    options: use(EvoxDataContext).colors,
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
