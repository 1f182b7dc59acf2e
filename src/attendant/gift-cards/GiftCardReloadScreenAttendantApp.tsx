import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { toCents, toCurrency } from '@/common';
import { useModal, useToRef } from '@/core';
import { type GiftCard, useGiftCardApi } from '@/features/checkout/adjustments/useGiftCardApi';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { GiftCardAmountPicker } from '@/features/gift-cards/steps/GiftCardAmountPicker';
import { GiftCardAmountSelectedPromotion } from '@/features/gift-cards/steps/GiftCardAmountSelectedPromotion';
import {
  useAction,
  withForm,
  ZudFooter,
  ZudKeyboardAwareScrollContainer,
  ZudPage,
  ZudTabletSpacingContainer,
  ZudText,
  ZudWideFormSubmitButton,
} from '@/ui';
import { GiftCardCodeInput } from './GiftCardCodeInput';

/** Which card gets more, and how much. */
export const GiftCardReloadScreenAttendantApp = withForm({}, () => {
  const { purchaseSelections, mergePurchaseSelections, goToPaymentScreen } = useGiftCardPurchaseContext();
  const { giftCardCode, promotion, giftAmount } = purchaseSelections;
  const { getGiftCardByCode } = useGiftCardApi();
  const { showError } = useModal();
  const { isFocused } = useNavigation();
  const [checked, setChecked] = useState<{ code?: string; card?: GiftCard }>();

  const typedCode = useToRef(giftCardCode);

  const findCard = async () => (giftCardCode ? getGiftCardByCode(giftCardCode) : undefined);

  const showBalance = () =>
    findCard().then(
      card => setChecked({ code: giftCardCode, card }),
      () => {
        // Reported by the request. "Reload" asks again.
      },
    );

  const reload = useAction(async () => {
    const card = await findCard();
    // The money must not go to the card whose code stood there before.
    if (!isFocused() || typedCode.current !== giftCardCode) return;
    if (!card) {
      showError('The gift card code entered does not match an existing gift card, please try again.');
    } else if (!isValid(card)) {
      showError('The gift card code entered is no longer valid. Please try again.');
    } else {
      const { giftCardId, balanceInCents, giftCardTypeId } = card;
      mergePurchaseSelections({ existingGiftCardData: { giftCardId, balanceInCents }, giftCardType: giftCardTypeId });
      goToPaymentScreen();
    }
  });

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudWideFormSubmitButton
              label="Reload"
              submitFormAction={reload.run}
              checkIsDirty={false}
              loading={reload.isBusy}
              disabled={reload.isBusy}
            />
          </ZudFooter>
        ),
      }}
    >
      <ZudKeyboardAwareScrollContainer>
        <ZudTabletSpacingContainer padding={4} gap={4}>
          <GiftCardCodeInput
            defaultValue={giftCardCode}
            onChangeCode={code => mergePurchaseSelections({ giftCardCode: code })}
            onBlur={showBalance}
          />
          {checked && checked.code === giftCardCode && <CardStatus card={checked.card} />}
          {promotion ? (
            <GiftCardAmountSelectedPromotion promotion={promotion} />
          ) : (
            <GiftCardAmountPicker
              defaultAmount={giftAmount && giftAmount / 100}
              setAmount={dollars => mergePurchaseSelections({ giftAmount: toCents(dollars) || undefined })}
            />
          )}
        </ZudTabletSpacingContainer>
      </ZudKeyboardAwareScrollContainer>
    </ZudPage>
  );
});

function CardStatus({ card }: { card?: GiftCard }) {
  if (!card) return <ZudText.BodySm color="error">Gift card not found</ZudText.BodySm>;
  if (!isValid(card)) return <ZudText.BodySm color="error">Gift card is no longer valid</ZudText.BodySm>;
  return <ZudText.BodySm color="text">Current gift card balance: {toCurrency(card.balanceInCents)}</ZudText.BodySm>;
}

const isValid = ({ voidedOn }: GiftCard) => voidedOn === null;
