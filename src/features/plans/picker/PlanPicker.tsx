import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import type { Product } from '@/features/products/Product';
import type { EPlanPickerImageType } from './EPlanPickerImageType';
import { ProductList } from './ProductList';
import { type CalculateTierPrices, type PlanCardData, usePlanCards } from './usePlanCards';

type PlanPickerProps = PropsWithChildren<{
  products?: Product[] | null;
  onPressCard: PlanCardData['onPress'];
  selectedProductId?: number | null;
  /** Free space below the last card, in points. */
  contentBottomPadding?: number;
  /** Of the plan that the member has. */
  currentPriceId?: number | null;
  calculatePricesWithTieredAmount: CalculateTierPrices;
  imageType: EPlanPickerImageType;
}>;

/** The plans to choose from. Children stand above them and scroll along. */
export function PlanPicker({
  products,
  onPressCard,
  selectedProductId,
  contentBottomPadding,
  currentPriceId,
  calculatePricesWithTieredAmount,
  imageType,
  children,
}: PlanPickerProps) {
  const cards = usePlanCards(
    products,
    currentPriceId,
    onPressCard,
    selectedProductId,
    calculatePricesWithTieredAmount,
    imageType,
  );
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: contentBottomPadding }}>
      {children}
      <ProductList cards={cards} />
    </ScrollView>
  );
}
