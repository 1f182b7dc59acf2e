import { screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { type Box, layOut, type Size } from './layOut';
import { getParts, isScroller, readText } from './parts';

const CONTROLS = ['button', 'tab', 'link', 'combobox', 'radio', 'checkbox', 'switch'] as const;

/** A finger hits nothing smaller, in points. */
const LEAST_SIZE = 16;
/** What stands above and below a control's content, at most. */
const MOST_PADDING = 120;

/** What a phone with a window of that size would show where nobody can press it, or swollen: each with its name. */
export async function findUnusableControls(window: Size) {
  const boxes = await layOut(window);
  const getFault = (control: ReactTestInstance) => {
    const box = boxes.get(control);
    // Headers that a screen does without are rendered all the same.
    if (!box) return undefined;
    if (!isInReach(control, box)) return 'is out of reach';
    return box.height - getContentHeight(control) > MOST_PADDING ? 'is swollen' : undefined;
  };

  /** Inside the window, or inside what scrolls there. */
  const isInReach = (control: ReactTestInstance, box: Box) => {
    let { left, top, width, height } = box;
    for (let { parent } = control; parent; { parent } = parent) {
      const frame = isScroller(parent) && boxes.get(parent);
      if (!frame) continue;
      if (parent.props.horizontal) [left, width] = [frame.left, Math.min(width, frame.width)];
      else [top, height] = [frame.top, Math.min(height, frame.height)];
    }
    const seenWidth = Math.min(left + width, window.width) - Math.max(left, 0);
    const seenHeight = Math.min(top + height, window.height) - Math.max(top, 0);
    return Math.min(seenWidth, seenHeight) >= LEAST_SIZE;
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

function getInnermost(part: ReactTestInstance): ReactTestInstance[] {
  const parts = getParts(part);
  return parts.length ? parts.flatMap(getInnermost) : [part];
}
