import { EPlanPickerImageType } from '@/features/plans/picker/EPlanPickerImageType';
import { PlanPicker } from '@/features/plans/picker/PlanPicker';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import { useAttendantWizardCalculatePriceWithTieredAmount } from './usePlanPricesAttendantApp';

/** Plans as staff show them to the customer. */
export function PlansToSell({ products, onPress }: { products: Product[]; onPress: (plan: Product) => unknown }) {
  const { selectedProduct } = usePlanSignup();
  return (
    <PlanPicker
      products={products}
      selectedProductId={selectedProduct?.id}
      calculatePricesWithTieredAmount={useAttendantWizardCalculatePriceWithTieredAmount()}
      imageType={EPlanPickerImageType.AttendantMode}
      onPressCard={onPress}
    />
  );
}
