import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { useToRef } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useIsUnFocusedEffect } from '@/ui';

/** Searches the garage for what is typed into the field "search". Whoever leaves the list leaves the search too. */
export function useVehicleSearch() {
  const { setValue } = useFormContext<{ search: string }>();
  const garage = useToRef(useGarageContext());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const search = (text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => garage.current.setSearchFilter(text), TYPING_PAUSE_MS);
  };

  const clearSearch = () => {
    clearTimeout(timer.current);
    setValue('search', '');
    if (garage.current.searchFilter) garage.current.setSearchFilter(undefined);
  };
  const leave = useEffectEvent(clearSearch);
  useIsUnFocusedEffect(() => leave());
  useEffect(() => () => leave(), []);

  return { search, clearSearch };
}

const TYPING_PAUSE_MS = 500;
