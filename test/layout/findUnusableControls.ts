import { isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { type Box, layOut, type Size, type Window } from './layOut';
import { getParts, is, isScroller, readText } from './parts';

const CONTROLS = ['button', 'tab', 'link', 'combobox', 'radio', 'checkbox', 'switch'] as const;

/** A finger hits nothing smaller, in points. */
const LEAST_SIZE = 16;
/** What stands above and below a control's content, at most. */
const MOST_PADDING = 120;

/** What a phone with a window of that size would show where nobody can press it, or swollen: each with its name. */
export async function findUnusableControls(window: Window) {
  const boxes = await layOut(window);
  const canType = screen.root
    .findAll(part => is(part, 'TextInput'))
    .some(field => field.props.editable !== false && !isHiddenFromAccessibility(field));
  const getFault = (control: ReactTestInstance) => {
    const box = boxes.get(control);
    // Headers that a screen does without are rendered all the same.
    if (!box) return undefined;
    const { width, height } = getSeenPart(control, boxes, window, scrollInto);
    if (Math.min(width, height) < LEAST_SIZE) return 'is out of reach';
    if (canType && losesFirstTouch(control)) return 'needs two taps while the keyboard is open';
    return box.height - getContentHeight(control) > MOST_PADDING ? 'is swollen' : undefined;
  };

  const getContentHeight = (control: ReactTestInstance) => {
    const seen = getInnermost(control).flatMap(part => boxes.get(part) ?? []);
    return Math.max(...seen.map(({ top, height }) => top + height)) - Math.min(...seen.map(({ top }) => top));
  };

  return CONTROLS.flatMap(role => screen.queryAllByRole(role)).flatMap(control => {
    const fault = getFault(control);
    return fault ? `"${control.props.accessibilityLabel ?? readText(control)}" ${fault}` : [];
  });
}

/** Each scroll view around it takes a touch to put the keyboard away, unless told otherwise. */
function losesFirstTouch({ parent }: ReactTestInstance): boolean {
  if (!parent) return false;
  const takesIt = isScroller(parent) && !['handled', 'always'].includes(parent.props.keyboardShouldPersistTaps);
  return takesIt || losesFirstTouch(parent);
}

/** Whether the whole control is seen before anybody scrolls. */
export async function isInView(control: ReactTestInstance, window: Size) {
  const boxes = await layOut(window);
  const { width, height } = getSeenPart(control, boxes, window, cutAt);
  return width === boxes.get(control)?.width && height === boxes.get(control)?.height;
}

/** What is left of a control inside the window and all screens around it. What it scrolls in is up to `pass`. */
function getSeenPart(
  control: ReactTestInstance,
  boxes: Map<ReactTestInstance, Box>,
  window: Size,
  pass: typeof scrollInto,
) {
  let seen = boxes.get(control) ?? { left: 0, top: 0, width: 0, height: 0 };
  for (let { parent } = control; parent; { parent } = parent) {
    const frame = boxes.get(parent);
    if (frame && isScroller(parent)) seen = pass(frame, seen, parent.props.horizontal);
    else if (frame && is(parent, 'RNSScreen')) seen = cutAt(frame, seen);
  }
  return cutAt({ left: 0, top: 0, ...window }, seen);
}

const scrollInto = (frame: Box, box: Box, isHorizontal?: boolean): Box =>
  isHorizontal
    ? { ...box, left: frame.left, width: Math.min(box.width, frame.width) }
    : { ...box, top: frame.top, height: Math.min(box.height, frame.height) };

/** What is left of it within the frame: less than nothing where it lies outside. */
function cutAt(frame: Box, box: Box): Box {
  const left = Math.max(box.left, frame.left);
  const top = Math.max(box.top, frame.top);
  const right = Math.min(box.left + box.width, frame.left + frame.width);
  const bottom = Math.min(box.top + box.height, frame.top + frame.height);
  return { left, top, width: right - left, height: bottom - top };
}

function getInnermost(part: ReactTestInstance): ReactTestInstance[] {
  const parts = getParts(part);
  return parts.length ? parts.flatMap(getInnermost) : [part];
}
