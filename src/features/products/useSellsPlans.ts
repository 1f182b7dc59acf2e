import { useProductsContext } from './ProductsContext';

/** Whether there may be plans for the customer's kind of account. While they are on their way, nobody is held back. */
export function useSellsPlans() {
  const { allActiveProducts } = useProductsContext();
  return allActiveProducts?.length !== 0;
}
