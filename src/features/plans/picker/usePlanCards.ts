import type { Product, ProductPrice } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { EPlanPickerImageType } from './EPlanPickerImageType';

/** A plan as its card shows it. */
export interface PlanCardData {
  product: Product;
  buttonText: string;
  /** The member has this plan already. */
  disabled: boolean;
  onPress: (product: Product) => unknown;
  isSelected: boolean;
  /** What the plan costs this customer, by term. */
  pricesWithTier: ProductPrice[];
  imageType: EPlanPickerImageType;
}

export type CalculateTierPrices = (prices?: readonly ProductPrice[] | null) => ProductPrice[] | undefined;

export function usePlanCards(
  products: Product[] | null | undefined,
  currentPriceId: number | null | undefined,
  onPressCard: PlanCardData['onPress'],
  selectedProductId: number | null | undefined,
  calculatePricesWithTieredAmount: CalculateTierPrices,
  imageType: EPlanPickerImageType,
): PlanCardData[] {
  // The member's plan may no longer be for sale.
  const currentProductId = useProductsContext().findPriceById(currentPriceId)?.product_id;

  return (products ?? []).map(product => {
    const isSelected = product.id === selectedProductId;
    const isCurrent = product.id === currentProductId;
    return {
      product,
      buttonText: isSelected ? 'Selected' : isCurrent ? 'Current Plan' : 'Select Plan',
      disabled: isCurrent,
      onPress: onPressCard,
      isSelected,
      pricesWithTier: (calculatePricesWithTieredAmount(product.prices) ?? [])
        .map(price => ({ ...price, amount: price.prepaid_price_in_cents ?? price.amount }))
        .filter(({ amount }) => amount > 0),
      imageType,
    };
  });
}

/** As a screen reader says it, since all buttons of a list look the same. */
export const labelOfPlan = ({ product, buttonText }: PlanCardData) => `${product.name} ${buttonText}`;
