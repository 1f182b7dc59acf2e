import type { PropsWithChildren, Ref } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { RECEIPT_WIDTH } from './printPaper';

/** What is going to be printed. It is drawn beside the screen, where nobody sees or hears it. */
export function Paper({ ref, children }: PropsWithChildren<{ ref: Ref<View> }>) {
  return (
    <View aria-hidden style={styles.place}>
      {/* Android would leave out a view that seems to do nothing. */}
      <View ref={ref} collapsable={false} style={styles.paper}>
        {children}
      </View>
    </View>
  );
}

/** Of the same size whatever the tablet's own text size. */
export function PaperText({ children, ...style }: PropsWithChildren<TextStyle>) {
  return (
    <Text allowFontScaling={false} style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: -9999 },
  paper: { width: RECEIPT_WIDTH, padding: 16, backgroundColor: '#ffffff' },
  text: { fontSize: 32, color: '#000000' },
});
