import { useRef, useState } from 'react';
import { type Allocation, validateAllocations } from './allocation';

interface AllocationManagerOptions<Part extends Allocation> {
  totalQuantityToAllocate: number;
  /** Taken once, at the start. */
  initialAllocations?: Part[];
  onAllocationsChange?: (allocations: Part[]) => unknown;
}

/** Splits what is bought among those who get it. Indexes count from 0. */
export function useAllocationManager<Part extends Allocation>({
  totalQuantityToAllocate,
  initialAllocations = [],
  onAllocationsChange,
}: AllocationManagerOptions<Part>) {
  const [allocations, setAllocations] = useState(initialAllocations);
  // Of two changes within one frame, the second has to know of the first.
  const latest = useRef(allocations);

  const change = (update: (present: Part[]) => Part[]) => {
    latest.current = update(latest.current);
    setAllocations(latest.current);
    onAllocationsChange?.(latest.current);
  };

  return {
    allocations,
    validation: validateAllocations(allocations, totalQuantityToAllocate),
    addAllocation: (allocation: Part) => change(present => [...present, allocation]),
    updateAllocationQuantity: (index: number, quantity: number) =>
      change(present => present.map((part, position) => (position === index ? { ...part, quantity } : part))),
    deleteAllocation: (index: number) => change(present => present.filter((_, position) => position !== index)),
    clearAllocations: () => change(() => []),
  };
}
