import { type PropsWithChildren, useState } from 'react';
import type { EAcknowledgmentKey } from '@/common';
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
} from './planChoice';
import { usePrepaidSubscriptionInvoice } from './usePrepaidSubscriptionInvoice';

type PlanSignupProviderProps = PropsWithChildren<{
  initialProduct?: Product | null;
  initialPrice?: ProductPrice | null;
  /** The plans on offer. Those that come later are taken once the sign-up has begun. */
  initialProducts?: Product[];
  /** "NONE" where there are no terms to accept. */
  acknowledgmentKey: EAcknowledgmentKey | 'NONE';
}>;

/** Stands around one sign-up, and goes with it. */
export function PlanSignupProvider({
  initialProduct = null,
  initialPrice = null,
  initialProducts,
  acknowledgmentKey,
  children,
}: PlanSignupProviderProps) {
  const [initialized, setInitialized] = useState(false);
  const [products, setProducts] = useState(initialProducts);
  if (initialized && !products && initialProducts) setProducts(initialProducts);

  const [downgradeFromPrice, setDowngradeFromPrice] = useState<ProductPrice | null>(null);
  const offer = getPlanOffer(products, downgradeFromPrice);

  const [chosen, setChosen] = useState<PlanChoice>({
    ...NOTHING_CHOSEN,
    upsellProduct: initialProduct,
    price: initialPrice,
  });
  const change = (step: (choice: PlanChoice) => PlanChoice) =>
    setChosen(present => step(chooseOnlyOffers(present, offer)));

  const choice = chooseOnlyOffers(chosen, offer);
  const product = getChosenProduct(choice);

  const [aaaMembershipNumber, setAaaMembershipNumber] = useState<string | null>(null);
  const [referralCode, setReferralCode] = useState<string | null>(null);
  const [posPlanId, setPosPlanId] = useState<string | number | null>(null);
  const [prepaidSubscriptionPurchaserZipCode, setPrepaidSubscriptionPurchaserZipCode] = useState<string>();
  const prepaidInvoice = usePrepaidSubscriptionInvoice(choice.price?.id);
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
        promotionDetails: choice.promotionDetails,
        acceptedCheckoutWarning: choice.acceptedCheckoutWarning,
        setSelectedProduct: selected => change(present => chooseProduct(present, selected)),
        cleaUpSellProduct: () => change(dropUpsellProduct),
        setSelectedPrice: price => change(present => choosePrice(present, price)),
        setPromoCode: promoCode => change(present => choosePromoCode(present, promoCode)),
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
