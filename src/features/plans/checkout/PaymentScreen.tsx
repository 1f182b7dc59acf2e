import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { PaymentScreenContent, type PaymentScreenContentProps } from './PaymentScreenContent';
import { PaymentScreenProvider, type SubscriptionCheckout } from './PaymentScreenProvider';

export type PaymentScreenProps = SubscriptionCheckout & PaymentScreenContentProps;

/** The last look at a membership before it is bought or changed. It stands within a `PlanSignupProvider`. */
export function PaymentScreen(props: PaymentScreenProps) {
  const { selectedProduct, selectedPrice } = usePlanSignup();
  if (!selectedProduct || !selectedPrice) {
    return <SomethingWentWrongScreen customText="You must select a plan before checking out." />;
  }
  return (
    <PaymentScreenProvider
      key={[props.vehicleId, selectedPrice.id].join()}
      {...props}
      selectedProduct={selectedProduct}
      selectedPrice={selectedPrice}
    >
      <PaymentScreenContent {...props} />
    </PaymentScreenProvider>
  );
}
