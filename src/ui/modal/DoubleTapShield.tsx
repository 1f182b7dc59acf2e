import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Lies over what has just opened, until the second tap of a double tap would have come. That one was meant for the
 * button that opened it, and would else dismiss it, or press what has come to lie below the finger.
 */
export function DoubleTapShield({ ms = DOUBLE_TAP_MS }: { ms?: number }) {
  const [isUp, setIsUp] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), ms);
    return () => clearTimeout(timer);
  }, [ms]);

  return isUp && <View collapsable={false} style={styles.shield} />;
}

const DOUBLE_TAP_MS = 300;

const styles = StyleSheet.create({
  // On Android gestures go through views without a colour.
  shield: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.01)' },
});
