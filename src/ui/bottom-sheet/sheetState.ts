import type { ReactElement } from 'react';

type SheetState = {
  /** What can be shown again after the sheet has closed. */
  content?: ReactElement;
  /** The sheet on the screen. It stays there until it has gone down. */
  sheet?: { id: number; content: ReactElement; isOpen: boolean };
  /** Each time that the sheet rises it is a new one: one that is on its way down can't be called back. */
  lastId: number;
};

export const NO_SHEET: SheetState = { lastId: 0 };

export function openSheet(state: SheetState, content = state.content): SheetState {
  if (!content) {
    return state;
  }
  if (state.sheet?.isOpen) {
    return { ...state, content, sheet: { ...state.sheet, content } };
  }
  const id = state.lastId + 1;
  return { content, sheet: { id, content, isOpen: true }, lastId: id };
}

export function closeSheet(state: SheetState): SheetState {
  return { ...state, sheet: state.sheet && { ...state.sheet, isOpen: false } };
}

export function clearSheet(state: SheetState): SheetState {
  return { ...closeSheet(state), content: undefined };
}

export function removeSheet(state: SheetState, id: number): SheetState {
  return state.sheet?.id === id ? { ...state, sheet: undefined } : state;
}
