import { useMergeState } from '@/ui';
import {
  _NO_DETAIL_WASH_SELECTIONS,
  _NO_INTERIOR_WASH_SELECTIONS,
  _NO_WASH_SELECTIONS,
  type CleaningSelections,
  type WashSelections,
} from './WashSelections';

interface InitialSelections<Selections> {
  initialSelections?: Selections;
}

/** What has been chosen of the wash itself, and the ways to change it. */
export function useWashSelections({ initialSelections }: InitialSelections<WashSelections> = {}) {
  const [washSelections, mergeWashSelections, resetWashSelections] = useSelections(
    _NO_WASH_SELECTIONS,
    initialSelections,
  );
  return { washSelections, mergeWashSelections, resetWashSelections };
}

export function useInteriorWashSelections({ initialSelections }: InitialSelections<CleaningSelections> = {}) {
  const [interiorWashSelections, mergeInteriorWashSelections, resetInteriorWashSelections] = useSelections(
    _NO_INTERIOR_WASH_SELECTIONS,
    initialSelections,
  );
  return { interiorWashSelections, mergeInteriorWashSelections, resetInteriorWashSelections };
}

export function useDetailWashSelections({ initialSelections }: InitialSelections<CleaningSelections> = {}) {
  const [detailWashSelections, mergeDetailWashSelections, resetDetailWashSelections] = useSelections(
    _NO_DETAIL_WASH_SELECTIONS,
    initialSelections,
  );
  return { detailWashSelections, mergeDetailWashSelections, resetDetailWashSelections };
}

function useSelections<Selections extends object>(none: Selections, initial?: Selections) {
  const { state, mergeState } = useMergeState<Selections>({ ...none, ...initial });
  const reset = (next?: Selections) => mergeState({ ...none, ...next });
  return [state, mergeState, reset] as const;
}
