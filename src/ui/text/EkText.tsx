import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { useTextStyles } from './useTextStyles';

export type EkTextProps = Omit<TextProps, 'style'> & {
  /** In points; wins over a size in the style. */
  size?: number;
  style?: StyleProp<TextStyle>;
};

/** Text of any size in the theme's font. */
export const EkText = Object.assign(textOfWeight('400'), {
  Light: textOfWeight('300'),
  Medium: textOfWeight('500'),
  Bold: textOfWeight('700'),
});

function textOfWeight(defaultWeight: TextStyle['fontWeight']) {
  return (props: EkTextProps) => <EkTextBase defaultWeight={defaultWeight} {...props} />;
}

function EkTextBase({
  defaultWeight,
  size,
  style,
  ...props
}: EkTextProps & { defaultWeight: TextStyle['fontWeight'] }) {
  return <Text {...props} style={useTextStyles(style, defaultWeight, size)} />;
}
