import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Errata, loadYoga, type Node } from 'yoga-layout/load';
import { measureText } from './measureText';
import { getParts, is, isHeader, isScroller, isText } from './parts';
import { type Style, setStyle } from './setStyle';

export interface Size {
  width: number;
  height: number;
}

export interface Window extends Size {
  /** How much larger than usual the user wants their letters. */
  fontScale?: number;
}

/** From the window's corner, in points. */
export interface Box extends Size {
  left: number;
  top: number;
}

/** Loaded before a test: it asks for its own code with `fetch`, which tests lead to the sandbox. */
const engine = loadYoga();

/**
 * Where a phone would draw what is rendered: by the phones' own layout engine, set as React Native sets it. Parts that
 * ask for their size (`onLayout`) are told it, as on phones, until nothing moves any more.
 */
export async function layOut(window: Window) {
  const yoga = await engine;
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  config.setPointScaleFactor(2);

  const told = new Map<ReactTestInstance, string>();
  for (;;) {
    const boxes = calculate(screen.UNSAFE_root, window, () => yoga.Node.create(config));
    const moved = [...boxes].filter(([part, box]) => part.props.onLayout && told.get(part) !== JSON.stringify(box));
    if (!moved.length) return boxes;
    await act(async () => {
      for (const [part, box] of moved) {
        told.set(part, JSON.stringify(box));
        part.props.onLayout({ nativeEvent: { layout: { ...box, x: box.left, y: box.top } } });
      }
    });
  }
}

function calculate(app: ReactTestInstance, { fontScale, ...window }: Window, createNode: () => Node) {
  const nodes = new Map<ReactTestInstance, Node>();
  const build = (part: ReactTestInstance, style: Style) => {
    const node = createNode();
    nodes.set(part, node);
    setStyle(node, style);
    if (isText(part)) node.setMeasureFunc(measureText(part, style, fontScale));
    else getParts(part).forEach((child, index) => void node.insertChild(build(child, getStyle(child, part)), index));
    return node;
  };
  const root = build(app, { ...window });
  root.calculateLayout(window.width, window.height);

  const boxes = new Map<ReactTestInstance, Box>();
  const place = (part: ReactTestInstance, corner: Pick<Box, 'left' | 'top'>) => {
    const layout = nodes.get(part)?.getComputedLayout();
    if (!layout) return;
    const { left, top, width, height } = layout;
    const box = { left: corner.left + left, top: corner.top + top, width, height };
    boxes.set(part, box);
    for (const child of getParts(part)) place(child, box);
  };
  place(app, { left: 0, top: 0 });
  root.freeRecursive();
  return boxes;
}

/** With what a phone adds, and tests leave out. */
function getStyle(part: ReactTestInstance, parent: ReactTestInstance): Style {
  const { source, horizontal, style } = part.props;
  const own: Style = StyleSheet.flatten(style) ?? {};

  if (isHeader(part)) return { position: 'absolute', width: '100%', height: HEADER_HEIGHT, flexDirection: 'row' };
  if (is(part, 'RNSScreen')) return { ...own, paddingTop: getParts(part).some(isHeader) ? HEADER_HEIGHT : 0 };
  if (is(part, 'Modal')) return { position: 'absolute', inset: 0 };
  if (is(part, 'RCTRefreshControl')) return { position: 'absolute' };
  if (is(part, 'RCTSwitch')) return { width: 51, height: 31, ...own };
  if (is(part, 'Image')) return { width: source?.width, height: source?.height, ...own };
  if (isScroller(part)) return { flexGrow: 1, flexShrink: 1, ...getDirection(horizontal), ...own, overflow: 'scroll' };
  if (isScroller(parent)) {
    return { ...getDirection(parent.props.horizontal), ...StyleSheet.flatten(parent.props.contentContainerStyle) };
  }
  return own;
}

const HEADER_HEIGHT = 56;

const getDirection = (isHorizontal?: boolean): Style => ({ flexDirection: isHorizontal ? 'row' : 'column' });
