import { Image } from 'react-native';
import { getCardBrandImageUrl } from '@/common';
import { TEST_IDS } from '@/core';
import { Icon } from '@/ui';
import type { PaymentMethod } from './PaymentMethodsContext';

/** How a card is shown. Without one there is only `CardImage`, the element of a picture that stands for any card. */
export function useGetPaymentMethodDetails(
  paymentMethod: PaymentMethod | undefined,
  { width = 50, height = 33 }: { width?: number; height?: number } = {},
) {
  const card = paymentMethod?.card;
  const uri = getCardBrandImageUrl(card?.brand);
  const cardBrand = paymentMethod && (card?.brand ? capitalize(card.brand) : 'Unknown');

  return {
    CardImage: uri ? (
      <Image
        testID={TEST_IDS.UseGetPaymentMethodDetails_Image_CardImageSource}
        source={{ uri }}
        resizeMode="contain"
        style={{ width, height }}
      />
    ) : (
      <Icon
        testID={TEST_IDS.UseGetPaymentMethodDetails_MaterialCommunityIcons_CreditCardOutlineGeneric}
        name="credit-card-outline"
        size={height}
        style={{ width, textAlign: 'center' }}
      />
    ),
    cardBrand,
    cardLast4: card?.last4,
    /** "4/2027" */
    cardExpiryDate: card ? `${card.exp_month}/${card.exp_year}` : undefined,
    /** "Visa •••• 4242" */
    cardName: card ? `${cardBrand} •••• ${card.last4}` : cardBrand,
  };
}

const capitalize = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1);
