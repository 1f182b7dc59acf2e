import { useNavigation } from '@react-navigation/native';
import { EEndpointType, type EGiftCardTypeId } from '@/common';
import { useApi } from '@/core';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import {
  useAction,
  withForm,
  ZudFooter,
  ZudPage,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
  ZudWideFormSubmitButton,
} from '@/ui';
import { type GiftCardCodeForm, GiftCardCodeInput } from './GiftCardCodeInput';

/** Begins the sale of a printed card, whose code the server has to know. */
export const GiftCardPhysicalPurchaseScreenAttendantApp = withForm({}, () => {
  const { purchaseSelections, mergePurchaseSelections, goToSelectPromotionScreen } = useGiftCardPurchaseContext();
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  const { closest_location_external_id: locationId } = useClosestLocation();
  const { isFocused } = useNavigation();

  const check = useAction(async ({ giftCardCode }: GiftCardCodeForm) => {
    const card = await post<{ giftCardType: EGiftCardTypeId } | undefined>('validate-code-for-physical-purchase', {
      code: giftCardCode,
      locationId,
    });
    if (!card) throw new Error('No new gift card has this code.');
    if (!isFocused()) return;
    mergePurchaseSelections({ giftCardCode, giftCardType: card.giftCardType });
    goToSelectPromotionScreen();
  }, 'Invalid gift card code, please try a different code.');

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudWideFormSubmitButton
              label="Load Physical Gift Card"
              submitFormAction={check.run}
              checkIsDirty={false}
              loading={check.isBusy}
              disabled={check.isBusy}
            />
          </ZudFooter>
        ),
      }}
    >
      <ZudScrollContainer>
        <ZudTabletSpacingContainer padding={4}>
          <GiftCardCodeInput
            defaultValue={purchaseSelections.giftCardCode}
            onChangeCode={giftCardCode => mergePurchaseSelections({ giftCardCode })}
          />
        </ZudTabletSpacingContainer>
      </ZudScrollContainer>
    </ZudPage>
  );
});
