/** A part of a bought quantity. */
export interface Allocation {
  /** A whole number. */
  quantity: number;
}

/** How far a quantity is given out. It is valid when nothing is left, and nobody gets nothing. */
export function validateAllocations(allocations: readonly Allocation[], totalQuantityToAllocate: number) {
  const totalAllocated = allocations.reduce((total, { quantity }) => total + quantity, 0);
  const remainingToAllocate = totalQuantityToAllocate - totalAllocated;
  return {
    totalAllocated,
    /** Below 0 where too much is given out. */
    remainingToAllocate,
    isValid: remainingToAllocate === 0 && allocations.length > 0 && allocations.every(({ quantity }) => quantity > 0),
    isOverAllocated: remainingToAllocate < 0,
    isUnderAllocated: remainingToAllocate > 0,
  };
}
