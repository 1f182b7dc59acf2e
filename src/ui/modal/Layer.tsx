import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fills its place. What something else covers is there for the eyes alone: screen readers pass it by. */
export function Layer({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  return (
    // Without a view of its own all the time, devices would move its content into a new one.
    <View aria-hidden={isCovered} collapsable={false} pointerEvents="box-none" style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
