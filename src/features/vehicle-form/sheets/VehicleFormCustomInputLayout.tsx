import { type PropsWithChildren, use, useEffect, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useMountedRef, useToRef, wait } from '@/core';
import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import type { VehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import { BottomSheetContext, EkText, SheetScrollView, ZudButton } from '@/ui';

/** Of the screen from which a sheet was opened. */
export type SheetOpenerNavigation = Pick<VehicleFormRoutes, 'getState' | 'goBack'>;

type VehicleFormCustomInputLayoutProps = PropsWithChildren<{
  title: string;
  isUpdateDisabled: boolean;
  /** The sheet's own fields in the form. They go with the sheet. */
  customInputNames: string[];
  /** Copies the inputs to where they belong. When the sheet is closed by hand, the form stays as it was. */
  onUpdate?: () => void;
  nav?: SheetOpenerNavigation;
}>;

/** What all sheets of the vehicle form have in common. */
export function VehicleFormCustomInputLayout({
  title,
  isUpdateDisabled,
  customInputNames,
  onUpdate,
  nav,
  children,
}: VehicleFormCustomInputLayoutProps) {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { trigger } = useFormContext();
  const isMounted = useMountedRef();
  const isDone = useRef(false);
  useDropOnUnmount(customInputNames);

  const update = async () => {
    // A second press would leave the screen below too.
    if (isDone.current) return;
    isDone.current = true;
    onUpdate?.();
    await trigger();
    if (nav && isOverOptions(nav)) {
      nav.goBack();
      await wait(LEAVING_MS);
    }
    if (isMounted.current) closeBottomSheetModal();
  };

  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <EkText.Bold size={20} role="heading">
        {title}
      </EkText.Bold>
      <View style={styles.inputs}>{children}</View>
      <ZudButton
        label="Update"
        buttonType="filled"
        colorType="accent"
        size="sm"
        fullWidth
        disabled={isUpdateDisabled}
        onPress={update}
      />
    </SheetScrollView>
  );
}

// The list below the sheet goes first, so that the form is there when the sheet sinks.
const LEAVING_MS = 500;

function isOverOptions(nav: SheetOpenerNavigation) {
  const { routes, index } = nav.getState();
  const names: string[] = Object.values(EVehicleFormRouteName);
  return names.includes(routes[index]?.name ?? '');
}

function useDropOnUnmount(names: string[]) {
  const { unregister } = useFormContext();
  const drop = useToRef(() => unregister(names));
  useEffect(() => () => drop.current(), [drop]);
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 448, alignSelf: 'center', paddingHorizontal: 24, paddingBottom: 32, gap: 16 },
  inputs: { width: '100%' },
});
