import type { PropsWithChildren } from 'react';
import type { EAcknowledgmentKey } from '@/common';
import { useOwnedState } from '@/core';
import type { Product, ProductPrice } from '@/features/products/Product';
import { useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';
import { getPlanOffer } from './getPlanOffer';
import { PlanSignupContextProvider } from './PlanSignupContext';
import {
  chooseOnlyOffers,
  choosePrice,
  chooseProduct,
  choosePromoCode,
  dropUpsellProduct,
  getChosenProduct,
  NOTHING_CHOSEN,
  type PlanChoice,
  removePromoCode,
} from './planChoice';
import { usePrepaidSubscriptionInvoice } from './usePrepaidSubscriptionInvoice';

type PlanSignupProviderProps = PropsWithChildren<{
  /** Whose sign-up it is, where it outlives customers. With another one it begins anew, in the same drawing. */
  owner?: unknown;
  initialProduct?: Product | null;
  initialPrice?: ProductPrice | null;
  /** The plans on offer. Those that come later are taken once the sign-up has begun. */
  initialProducts?: Product[];
  /** "NONE" where there are no terms to accept. */
  acknowledgmentKey: EAcknowledgmentKey | 'NONE';
}>;

/** Stands around one sign-up, and goes with it. */
export function PlanSignupProvider({
  owner,
  initialProduct = null,
  initialPrice = null,
  initialProducts,
  acknowledgmentKey,
  children,
}: PlanSignupProviderProps) {
  const [initialized, setInitialized] = useOwnedState(owner, false);
  const [products, setProducts] = useOwnedState(owner, initialProducts);
  if (initialized && !products && initialProducts) setProducts(initialProducts);

  const [downgradeFromPrice, setDowngradeFromPrice] = useOwnedState<ProductPrice | null>(owner, null);
  const offer = getPlanOffer(products, downgradeFromPrice);

  const [chosen, setChosen] = useOwnedState<PlanChoice>(owner, {
    ...NOTHING_CHOSEN,
    upsellProduct: initialProduct,
    price: initialPrice,
  });
  const change = (step: (choice: PlanChoice) => PlanChoice) =>
    setChosen(present => step(chooseOnlyOffers(present, offer)));

  const choice = chooseOnlyOffers(chosen, offer);
  const product = getChosenProduct(choice);

  const [aaaMembershipNumber, setAaaMembershipNumber] = useOwnedState<string | null>(owner, null);
  const [referralCode, setReferralCode] = useOwnedState<string | null>(owner, null);
  const [posPlanId, setPosPlanId] = useOwnedState<string | number | null>(owner, null);
  const [prepaidSubscriptionPurchaserZipCode, setPrepaidSubscriptionPurchaserZipCode] = useOwnedState<
    string | undefined
  >(owner, undefined);
  const prepaidInvoice = usePrepaidSubscriptionInvoice(owner, choice.price?.id);
  const planAcknowledgmentData = useAcknowledgmentGlobal({ acknowledgmentKey, showInAttendantMode: true });

  return (
    <PlanSignupContextProvider
      value={{
        products: offer.products,
        setProducts,
        setInitialized,
        setDowngradeFromPrice,

        selectedProduct: product && { ...product, prices: product.prices.filter(offer.isOffered) },
        selectedBaseProduct: choice.baseProduct,
        selectedPrice: choice.price,
        promoCode: choice.promoCode,
        formerPromoCode: choice.formerPromoCode,
        removedPromoCodes: choice.removedPromoCodes,
        promotionDetails: choice.promotionDetails,
        acceptedCheckoutWarning: choice.acceptedCheckoutWarning,
        setSelectedProduct: selected => change(present => chooseProduct(present, selected)),
        cleaUpSellProduct: () => change(dropUpsellProduct),
        setSelectedPrice: price => change(present => choosePrice(present, price)),
        setPromoCode: promoCode => change(present => choosePromoCode(present, promoCode)),
        removePromoCode: () => change(removePromoCode),
        setPromotionDetails: promotionDetails => change(present => ({ ...present, promotionDetails })),
        setAcceptedCheckoutWarning: acceptedCheckoutWarning =>
          change(present => ({ ...present, acceptedCheckoutWarning })),

        aaaMembershipNumber,
        setAaaMembershipNumber,
        referralCode,
        setReferralCode,
        posPlanId,
        setPosPlanId,
        ...prepaidInvoice,
        prepaidSubscriptionPurchaserZipCode,
        setPrepaidSubscriptionPurchaserZipCode,
        planAcknowledgmentData,
      }}
    >
      {children}
    </PlanSignupContextProvider>
  );
}
