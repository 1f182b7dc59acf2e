import { use } from 'react';
import { useFormState } from 'react-hook-form';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import type { OptionsListOption } from '@/ui';
import { describeVehicle } from './describeVehicle';
import { getVehicleFormOptionAdditionalContent } from './getVehicleFormOptionAdditionalContent';
import { useOpenVehicleLevel } from './useOpenVehicleLevel';
import { useVehicleFormNextOptionStyles } from './useVehicleFormNextOptionStyles';

/** The rows from the year down to the colour. Each can be filled in once the one above it is. */
export function useLevelRows() {
  const { isLoadingOptions, isLoadingInitialData } = use(EvoxDataContext);
  const { errors, isValidating } = useFormState({ control: useVehicleFormContext().control });
  const described = describeVehicle(useVehicleFormValues());
  const openLevel = useOpenVehicleLevel();
  const getHighlight = useVehicleFormNextOptionStyles();

  const levels = described.map(({ level, text }, index) => {
    const above = described[index - 1];
    const isLoading = isLoadingOptions[level] || isLoadingInitialData;
    return {
      level,
      text,
      isLoading,
      isActive: !isLoading && (!above || Boolean(above.text)),
      isComplete: Boolean(text) && !errors[level] && !isValidating,
      open: () => openLevel(level, above?.isCustom ?? false),
    };
  });

  const rows = levels.map(({ level, text, isLoading, isActive, isComplete, open }, index): OptionsListOption => {
    const next = levels[index + 1];
    return {
      label: text ? shorten(text) : ROWS[level].label,
      iconLeft: ROWS[level].icon,
      ...(isComplete && { iconRight: 'check-bold' }),
      active: isActive,
      action: open,
      additionalContent: getVehicleFormOptionAdditionalContent(isLoading),
      ...getHighlight(isActive && !(next ? next.isActive : isComplete)),
    };
  });
  return { rows, isDescribed: Boolean(levels.at(-1)?.isComplete) };
}

const ROWS = {
  year: { label: 'Year', icon: 'calendar' },
  make: { label: 'Make', icon: 'car' },
  model: { label: 'Model', icon: 'car-side' },
  body: { label: 'Body Style', icon: 'car-convertible' },
  color: { label: 'Color', icon: 'palette' },
};

const MAX_LENGTH = 35;

function shorten(text: string) {
  return text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH - 3)}...` : text;
}
