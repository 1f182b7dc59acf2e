import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { calculateUpsellProducts } from './calculateUpsellProducts';

/** The plans that can be had on top of the chosen one. */
export function useGetPlanUpsellMappings() {
  const { products, selectedBaseProduct } = usePlanSignup();
  return calculateUpsellProducts(products, selectedBaseProduct);
}
