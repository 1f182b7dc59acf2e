import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { EkLoadingScreen, TEST_IDS } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { excludePrepaidTermPricesFromProducts } from '@/features/products/keepPrices';
import type { Product } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { selectProductsOfDeal } from './selectProductsOfDeal';
import { useGetEligibleProductsForDeal } from './useGetEligibleProductsForDeal';

type SignupOptions = Omit<ComponentProps<typeof PlanSignupProvider>, 'initialProducts' | 'children'>;

/** The component within a sign-up of its own, for the plans that the customer may take. It begins when these are known. */
export function withPlanSignupContext(options: SignupOptions) {
  return <Props extends { onSkip?: () => void }>(Component: ComponentType<Props>) =>
    function WithPlanSignupContext(props: Props) {
      const { isError, refresh } = useProductsContext();
      const { isRetryingLocations, refreshLocations } = useLocationContext();
      const navigation = useNavigation();
      const offered = useOfferedProducts();
      // What is offered may change on the way. The sign-up goes on with what it began with.
      const [products, setProducts] = useState<Product[]>();
      if (!products && offered) setProducts(offered);

      if (products) {
        return (
          <PlanSignupProvider {...options} initialProducts={products}>
            <Component {...props} />
          </PlanSignupProvider>
        );
      }
      // Where there is nothing to go back to, the sign-up can be skipped: nobody is kept out of the app by this.
      if (isError || isRetryingLocations) {
        const retry = isRetryingLocations ? () => refreshLocations() : refresh;
        return <SomethingWentWrongScreen retry={retry} goBack={props.onSkip ?? navigation.goBack} />;
      }
      return <EkLoadingScreen testID={TEST_IDS.PlanWizard_View_Loading} />;
    };
}

/** Nothing while it isn't known yet. */
function useOfferedProducts() {
  const { dealCode, subscriptionUpgradeDealId }: PlanSignUpParams = useRoute().params ?? {};
  const { productsForCurrentUser, loading, isError } = useProductsContext();
  const { isRetryingLocations } = useLocationContext();
  const eligible = useGetEligibleProductsForDeal(subscriptionUpgradeDealId);

  // Without a site near the customer there are no plans. That is known when the sites are.
  const products = productsForCurrentUser ?? (loading || isError || isRetryingLocations ? undefined : []);
  if (!products) return undefined;
  if (subscriptionUpgradeDealId) return eligible && selectProductsOfDeal(products, eligible);
  return dealCode ? excludePrepaidTermPricesFromProducts(products) : products;
}
