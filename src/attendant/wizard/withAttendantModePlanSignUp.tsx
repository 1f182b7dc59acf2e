import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, ComponentType } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

type Setup = Omit<ComponentProps<typeof PlanSignupProvider>, 'owner' | 'initialProducts' | 'children'>;

/** Puts a plan sign-up around what staff sell. Without the plans there is nothing to sell. */
export function withAttendantModePlanSignUp(setup: Setup) {
  return <Props extends object>(Component: ComponentType<Props>) =>
    function WithAttendantModePlanSignUp(props: Props) {
      const { isError, allProducts, refresh, standardProductsForPriceGroup } = useProductsContext();
      const { served } = useServed();
      const navigation = useNavigation();

      // A sale that has begun doesn't end because the plans couldn't be asked for anew.
      if (isError && !allProducts) {
        return <SomethingWentWrongScreen retry={refresh} goBack={() => navigation.goBack()} />;
      }
      return (
        <PlanSignupProvider
          {...setup}
          acknowledgmentKey={served.customer ? setup.acknowledgmentKey : 'NONE'}
          owner={served.sale}
          initialProducts={standardProductsForPriceGroup ?? []}
        >
          <Component {...props} />
        </PlanSignupProvider>
      );
    };
}
