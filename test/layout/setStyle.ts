import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

export type Style = Record<string, string | number | undefined>;

/** Tells the layout engine a style of React Native's. */
export function setStyle(node: Node, style: Style) {
  for (const name of LENGTHS) {
    if (isSet(style[name])) node[`set${capitalize(name)}`](style[name] as never);
  }
  for (const name of Object.keys(WORDS) as (keyof typeof WORDS)[]) {
    const words: Record<string, unknown> = WORDS[name];
    const word = words[toWord(style[name])];
    if (word !== undefined) node[`set${capitalize(name)}`](word as never);
  }
  node.setPositionType(style.position === 'absolute' ? PositionType.Absolute : PositionType.Relative);

  for (const side of SIDES) {
    const name = side === 'All' ? '' : side;
    const lengths = {
      Margin: style[`margin${name}`],
      Padding: style[`padding${name}`],
      Border: style[`border${name}Width`],
      Position: style[name.toLowerCase() || 'inset'],
    };
    for (const [kind, length] of Object.entries(lengths)) {
      if (isSet(length)) node[`set${kind as keyof typeof lengths}`](Edge[side], length as never);
    }
  }
  for (const [name, gutter] of Object.entries(GAPS)) {
    if (isSet(style[name])) node.setGap(gutter, style[name] as number);
  }
}

const LENGTHS = [
  ...(['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight'] as const),
  ...(['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'] as const),
];

const WORDS = {
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  alignItems: Align,
  alignSelf: Align,
  alignContent: Align,
  overflow: Overflow,
  display: Display,
};

const SIDES = ['All', 'Horizontal', 'Vertical', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const;
const GAPS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };

const isSet = (value: unknown) => value !== undefined && value !== null;

const capitalize = <Text extends string>(text: Text) =>
  text.replace(/^./, letter => letter.toUpperCase()) as Capitalize<Text>;

/** "space-between" is the engine's `SpaceBetween`. */
const toWord = (value: unknown) => String(value).split('-').map(capitalize).join('');
