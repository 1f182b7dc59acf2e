import { useOwnedState } from '@/core';
import {
  _NO_DETAIL_WASH_SELECTIONS,
  _NO_INTERIOR_WASH_SELECTIONS,
  _NO_WASH_SELECTIONS,
  type CleaningSelections,
  type WashSelections,
} from './WashSelections';

interface SelectionsSetup<Selections> {
  initialSelections?: Selections;
  /** Another one starts afresh: at the lane, the next sale. */
  owner?: unknown;
}

/** What has been chosen of the wash itself, and the ways to change it. */
export function useWashSelections({ initialSelections, owner }: SelectionsSetup<WashSelections> = {}) {
  const [washSelections, mergeWashSelections, resetWashSelections] = useSelections(
    _NO_WASH_SELECTIONS,
    initialSelections,
    owner,
  );
  return { washSelections, mergeWashSelections, resetWashSelections };
}

export function useInteriorWashSelections({ initialSelections, owner }: SelectionsSetup<CleaningSelections> = {}) {
  const [interiorWashSelections, mergeInteriorWashSelections, resetInteriorWashSelections] = useSelections(
    _NO_INTERIOR_WASH_SELECTIONS,
    initialSelections,
    owner,
  );
  return { interiorWashSelections, mergeInteriorWashSelections, resetInteriorWashSelections };
}

export function useDetailWashSelections({ initialSelections, owner }: SelectionsSetup<CleaningSelections> = {}) {
  const [detailWashSelections, mergeDetailWashSelections, resetDetailWashSelections] = useSelections(
    _NO_DETAIL_WASH_SELECTIONS,
    initialSelections,
    owner,
  );
  return { detailWashSelections, mergeDetailWashSelections, resetDetailWashSelections };
}

function useSelections<Selections extends object>(none: Selections, initial?: Selections, owner?: unknown) {
  const [state, setState] = useOwnedState<Selections>(owner, { ...none, ...initial });
  const merge = (changes: Partial<Selections>) => setState(previous => ({ ...previous, ...changes }));
  const reset = (next?: Selections) => setState({ ...none, ...next });
  return [state, merge, reset] as const;
}
