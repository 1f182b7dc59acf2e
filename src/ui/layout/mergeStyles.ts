import { type StyleProp, StyleSheet } from 'react-native';

/** One style object of a style or a list of them; later styles win. */
export function mergeStyles<Style extends object>(style: StyleProp<Style>): Partial<Style> {
  return StyleSheet.flatten(style) ?? {};
}
