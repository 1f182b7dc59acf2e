import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useZudTheme } from '@/core';
import { useKeyboardOverlap } from '@/ui/keyboard/useKeyboardOverlap';
import { useBackKey } from '@/ui/navigation/useBackKey';
import { DialogPortal } from './DialogHost';
import { DoubleTapShield } from './DoubleTapShield';
import { FocusTrap } from './FocusTrap';

type ZudModalContainerPopupProps = PropsWithChildren<{
  visible: boolean;
  /** Lets a tap beside the content close the popup. */
  onDismiss?: () => void;
  /** What the device's back key, Escape and the like do. By default the same. */
  onBack?: () => void;
  testID?: string;
}>;

/** Dims the screen behind what stands in its middle. */
export function ZudModalContainerPopup({
  visible,
  onDismiss,
  onBack = onDismiss,
  testID,
  children,
}: ZudModalContainerPopupProps) {
  const { colors } = useZudTheme();
  const { isGone, opacity } = useFade(visible);
  useBackKey(() => onBack?.(), visible);

  return (
    <DialogPortal isOpen={visible}>
      {!isGone && (
        <Animated.View
          testID={testID}
          accessibilityViewIsModal
          accessibilityLiveRegion="polite"
          onAccessibilityEscape={onBack}
          pointerEvents={visible ? 'auto' : 'none'}
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.backdrop, opacity }]}
        >
          <Room onPressBeside={onDismiss}>
            <FocusTrap isActive={visible} onEscape={onBack}>
              {children}
            </FocusTrap>
          </Room>
        </Animated.View>
      )}
      {visible && <DoubleTapShield />}
    </DialogPortal>
  );
}

/** What is hidden is there until it has faded out. */
function useFade(isShown: boolean) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  const [isGone, setIsGone] = useState(!isShown);
  if (isShown && isGone) setIsGone(false);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    // Also where it is cut short, as by a screen that freezes.
    fade.start(() => setIsGone(!isShown));
    return () => fade.stop();
  }, [isShown, opacity]);

  return { isGone, opacity };
}

const FADE_MS = 220;

/** What the keyboard leaves. Its content stands in the middle, and may shrink to fit. */
function Room({ onPressBeside, children }: PropsWithChildren<{ onPressBeside?: () => void }>) {
  const room = useRef<View>(null);
  const { top, bottom } = useSafeAreaInsets();
  const { keyboardOverlap, measure } = useKeyboardOverlap(() => room.current);
  // On Android the window moves by itself.
  const covered = Platform.OS === 'ios' ? Math.max(bottom, keyboardOverlap) : bottom;

  return (
    <View
      ref={room}
      onLayout={measure}
      style={[styles.room, { paddingTop: MARGIN + top, paddingBottom: MARGIN + covered }]}
    >
      {/* Screen readers have the dialog's own buttons. They would tap this in its middle, where those lie. */}
      <Pressable
        testID="modal-backdrop"
        accessible={false}
        focusable={false}
        onPress={onPressBeside}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}

/** Above and below the content, in points. */
const MARGIN = 16;

const styles = StyleSheet.create({ room: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
