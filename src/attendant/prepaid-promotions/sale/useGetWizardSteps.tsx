import { type ReactNode, useState } from 'react';
import { useZudTheme } from '@/core';
import type { WizardTab } from '@/ui';

/** The steps of a sale by their names. The first and the last bring buttons of their own. */
export function useGetWizardSteps(views: Record<string, ReactNode>) {
  const { colors } = useZudTheme();
  const [steps] = useState(() =>
    Object.entries(views).map(
      ([name, component], index, { length }): WizardTab => ({
        key: name,
        label: name,
        component,
        disableTabNav: true,
        hideNav: index === 0 || index === length - 1,
        backgroundColor: colors.white,
      }),
    ),
  );
  return steps;
}
