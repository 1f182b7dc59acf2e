import { act, renderHook } from '@testing-library/react-native';
import { useAllocationManager } from './useAllocationManager';

test.each([
  ['all is given out', 6, [4, 2], true, 0],
  ['something is left', 6, [4, 1], false, 1],
  ['too much is given out', 6, [4, 3], false, -1],
  ['somebody gets nothing', 6, [6, 0], false, 0],
  ['nobody gets nothing', 0, [], false, 0],
])('%s', (_, totalQuantityToAllocate, quantities, isValid, remainingToAllocate) => {
  const initialAllocations = quantities.map(quantity => ({ quantity }));
  const { result } = renderHook(() => useAllocationManager({ totalQuantityToAllocate, initialAllocations }));
  expect(result.current.validation).toMatchObject({ isValid, remainingToAllocate });
});

test('changes within one frame add up, and leave all else of a part as it is', () => {
  const onAllocationsChange = jest.fn();
  const { result } = renderHook(() =>
    useAllocationManager<{ name: string; quantity: number }>({ totalQuantityToAllocate: 6, onAllocationsChange }),
  );
  act(() => {
    result.current.addAllocation({ name: 'Ann', quantity: 1 });
    result.current.addAllocation({ name: 'Bob', quantity: 1 });
    result.current.updateAllocationQuantity(1, 5);
    result.current.deleteAllocation(0);
  });
  expect(result.current.allocations).toEqual([{ name: 'Bob', quantity: 5 }]);
  expect(onAllocationsChange).toHaveBeenLastCalledWith(result.current.allocations);
});
