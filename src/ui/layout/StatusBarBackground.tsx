import { StatusBar } from 'expo-status-bar';
import { useEffect, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';

/** The device draws its signs over the app. They are light, and stand on the theme's colour whatever the screen's is. */
export function StatusBarBackground() {
  const { colors } = useZudTheme();
  const { top } = useSafeAreaInsets();
  const isLeftToScreen = useSyncExternalStore(subscribe, () => screensBehind > 0);

  return (
    <>
      <StatusBar style="light" />
      {!isLeftToScreen && (
        <View
          testID={TEST_IDS.StatusBarBackground_View_Container}
          style={{
            position: 'absolute',
            top: 0,
            left: 0,
            right: 0,
            height: top,
            backgroundColor: colors.primary,
            pointerEvents: 'none',
          }}
        />
      )}
    </>
  );
}

/** Leaves the space behind the device's signs to a screen that fills it itself. */
export function useDrawBehindStatusBar(isInFront: boolean) {
  useEffect(() => {
    if (!isInFront) return;
    changeScreensBehind(1);
    return () => changeScreensBehind(-1);
  }, [isInFront]);
}

let screensBehind = 0;
const listeners = new Set<() => void>();

function changeScreensBehind(by: number) {
  screensBehind += by;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
