import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { OldZudFooter } from '@/ui/layout/ZudFooter';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

type ZudKeyboardAwareScrollViewProps = PropsWithChildren<
  Pick<ScrollViewProps, 'keyboardDismissMode' | 'accessibilityLabel'> & {
    /** Points between the focused input and the keyboard. */
    keyboardVerticalOffset?: number;
    /** Of the scrolled content. */
    minHeight?: number;
    /** Stays below what scrolls. */
    footer?: ReactNode;
  }
>;

/** Fills the screen with a form and keeps the focused input above the keyboard. */
export function ZudKeyboardAwareScrollView({
  children,
  keyboardVerticalOffset = 0,
  minHeight,
  footer,
  ...props
}: ZudKeyboardAwareScrollViewProps) {
  const { keyboardOverlap, ...scroll } = useScrollAboveKeyboard({ room: keyboardVerticalOffset });
  return (
    <View testID={TEST_IDS.ZudKeyboardAwareScrollView_View_Parent} style={{ flex: 1 }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, width: '100%', minHeight }}
        {...props}
        {...scroll}
      >
        <View testID={TEST_IDS.ZudKeyboardAwareScrollView_View_Children} style={{ flexGrow: 1 }}>
          {children}
        </View>
        <View style={{ height: keyboardOverlap }} />
      </ScrollView>
      {footer && <OldZudFooter>{footer}</OldZudFooter>}
    </View>
  );
}
