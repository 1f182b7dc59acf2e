import type { ViewStyle } from 'react-native';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { type BorderRadiusName, getBorderRadius } from './getBorderRadius';
import { getColor } from './getColor';
import { getSpacing } from './getSpacing';
import { getTransparency, type Transparency } from './getTransparency';

/** Paddings, gap and offsets count in units of spacing; sizes and border widths in points. */
export type ZudContainerStyleProps = PaddingProps &
  FlexProps &
  PositionProps &
  BorderProps &
  ColorProps &
  Pick<ViewStyle, 'width' | 'height' | 'overflow' | 'pointerEvents'> & { fullWidth?: boolean; fullHeight?: boolean };

export function useZudContainerStyles(props: ZudContainerStyleProps) {
  const layout = useLayoutStyles(props);
  const border = useBorderStyles(props);
  const color = useColorStyles(props);
  const box = withoutEmpty({
    width: props.fullWidth ? '100%' : props.width,
    height: props.fullHeight ? '100%' : props.height,
    overflow: props.overflow,
    pointerEvents: props.pointerEvents,
  });
  const container: ViewStyle = { ...layout, ...border, ...color, ...box };
  return { container };
}

export function useLayoutStyles(props: PaddingProps & FlexProps & PositionProps): ViewStyle {
  return { ...usePaddingStyles(props), ...useFlexStyles(props), ...usePositionStyles(props) };
}

export function usePaddingStyles(props: PaddingProps): ViewStyle {
  return withoutEmpty({
    padding: getSpacing(props.padding),
    paddingVertical: getSpacing(props.paddingVertical),
    paddingHorizontal: getSpacing(props.paddingHorizontal),
    paddingTop: getSpacing(props.paddingTop),
    paddingLeft: getSpacing(props.paddingLeft),
    paddingRight: getSpacing(props.paddingRight),
    paddingBottom: getSpacing(props.paddingBottom),
  });
}

export function useFlexStyles(props: FlexProps): ViewStyle {
  return withoutEmpty({
    flex: props.flex,
    flexGrow: props.flexGrow,
    flexShrink: props.flexShrink,
    flexBasis: props.flexBasis,
    flexDirection: props.flexDirection,
    flexWrap: props.flexWrap,
    justifyContent: props.justifyContent,
    alignItems: props.alignItems,
    alignSelf: props.alignSelf,
    alignContent: props.alignContent,
    gap: getSpacing(props.gap),
  });
}

export function usePositionStyles({ position, positionLocation = {} }: PositionProps): ViewStyle {
  const { location, spacing } = positionLocation;
  const sides: readonly Side[] = (location && LOCATION_SIDES[location]) ?? ALL_SIDES;
  const offset = (side: Side) =>
    sides.includes(side) ? getSpacing(positionLocation[`${side}Spacing`] ?? spacing) : undefined;
  return withoutEmpty({
    top: offset('top'),
    left: offset('left'),
    right: offset('right'),
    bottom: offset('bottom'),
    position,
  });
}

export function useBorderStyles(props: BorderProps): ViewStyle {
  const { colors } = useZudTheme();
  return withoutEmpty({
    borderWidth: props.borderWidth,
    borderTopWidth: props.borderTopWidth,
    borderBottomWidth: props.borderBottomWidth,
    borderRadius: getBorderRadius(props.borderRadius),
    borderColor: getColor(colors, props.borderColor),
  });
}

export function useColorStyles({ backgroundColor, backgroundTransparency }: ColorProps): ViewStyle {
  const color = getColor(useZudTheme().colors, backgroundColor);
  return color ? { backgroundColor: transparentize(color, getTransparency(backgroundTransparency)) } : {};
}

type PaddingProps = {
  padding?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  paddingTop?: number;
  paddingLeft?: number;
  paddingRight?: number;
  paddingBottom?: number;
};

type FlexProps = Pick<
  ViewStyle,
  | 'flex'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexBasis'
  | 'flexDirection'
  | 'flexWrap'
  | 'justifyContent'
  | 'alignItems'
  | 'alignSelf'
  | 'alignContent'
> & { gap?: number };

type PositionProps = Pick<ViewStyle, 'position'> & {
  positionLocation?: { location?: keyof typeof LOCATION_SIDES; spacing?: number } & {
    [S in Side as `${S}Spacing`]?: number;
  };
};

type BorderProps = Pick<ViewStyle, 'borderWidth' | 'borderTopWidth' | 'borderBottomWidth'> & {
  borderRadius?: BorderRadiusName | '';
  borderColor?: ZudColorKey;
};

type ColorProps = { backgroundColor?: ZudColorKey; backgroundTransparency?: Transparency };

type Side = 'top' | 'left' | 'right' | 'bottom';

const ALL_SIDES = ['top', 'left', 'right', 'bottom'] as const;

const LOCATION_SIDES = {
  top: ['top'],
  left: ['left'],
  right: ['right'],
  bottom: ['bottom'],
  'top-left': ['top', 'left'],
  'top-right': ['top', 'right'],
  'bottom-left': ['bottom', 'left'],
  'bottom-right': ['bottom', 'right'],
} satisfies Record<string, Side[]>;

// An entry without a value would still override the style that it is merged with.
function withoutEmpty(style: ViewStyle): ViewStyle {
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
}
