import type { PropsWithChildren } from 'react';
import { useZudTheme } from '@/core';
import { EkKeyboardAwareScrollView } from '@/ui';

export function ManageVehicleScrollView({ children }: PropsWithChildren) {
  const { colors } = useZudTheme();
  return (
    <EkKeyboardAwareScrollView
      extraScrollHeight={150}
      extraHeight={0}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'stretch', backgroundColor: colors.surface }}
    >
      {children}
    </EkKeyboardAwareScrollView>
  );
}
