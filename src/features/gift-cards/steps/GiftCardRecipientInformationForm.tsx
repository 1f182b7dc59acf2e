import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { EGiftCardPurchaseType, toCents } from '@/common';
import type { GiftCardPurchaseSelections } from '@/features/gift-cards/purchase/useGiftCardPurchaseSelections';
import {
  EkFormValidation,
  FormComponent,
  ZudButtonWide,
  ZudContainer,
  ZudFooter,
  ZudFormTextInput,
  ZudKeyboardAwareScrollView,
  ZudPage,
  ZudTabletSpacingContainer,
  ZudText,
  ZudWideFormSubmitButton,
} from '@/ui';
import { GiftCardAmountPicker } from './GiftCardAmountPicker';
import { GiftCardAmountSelectedPromotion } from './GiftCardAmountSelectedPromotion';

type GiftCardRecipientInformationFormProps = {
  purchaseSelections: GiftCardPurchaseSelections;
  /** Hears of every change, valid or not. */
  onUpdate: (selections: GiftCardPurchaseSelections) => void;
  onSubmit: () => void;
  onCancel: () => void;
};

/** How much a card is for and, if it is sent by e-mail, to whom. */
export function GiftCardRecipientInformationForm({
  purchaseSelections,
  onUpdate,
  onSubmit,
  onCancel,
}: GiftCardRecipientInformationFormProps) {
  const { height } = useWindowDimensions();
  const { purchaseType, promotion, giftAmount } = purchaseSelections;

  return (
    <FormComponent>
      <ZudPage
        footer={{
          children: (
            <ZudFooter>
              <ZudContainer fullWidth gap={4}>
                <ZudWideFormSubmitButton label="Next" submitFormAction={onSubmit} checkIsDirty={false} />
                <ZudButtonWide buttonType="outlined" colorType="primary" size="md" label="Cancel" onPress={onCancel} />
              </ZudContainer>
            </ZudFooter>
          ),
        }}
      >
        <ZudKeyboardAwareScrollView minHeight={400} keyboardVerticalOffset={height / 3}>
          <ZudTabletSpacingContainer padding={4} gap={6}>
            {promotion ? (
              <GiftCardAmountSelectedPromotion promotion={promotion} />
            ) : (
              <GiftCardAmountPicker
                defaultAmount={giftAmount && giftAmount / 100}
                setAmount={dollars => onUpdate({ giftAmount: toCents(dollars) || undefined })}
              />
            )}
            {purchaseType === EGiftCardPurchaseType.Digital && (
              <RecipientFields purchaseSelections={purchaseSelections} onUpdate={onUpdate} />
            )}
          </ZudTabletSpacingContainer>
        </ZudKeyboardAwareScrollView>
      </ZudPage>
    </FormComponent>
  );
}

type RecipientFieldsProps = Pick<GiftCardRecipientInformationFormProps, 'purchaseSelections' | 'onUpdate'>;

function RecipientFields({ purchaseSelections, onUpdate }: RecipientFieldsProps) {
  const [{ recipientName, recipientEmail, personalMessage }] = useState(purchaseSelections);
  return (
    <ZudContainer gap={4}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Recipient Information
      </ZudText.BodyLg>
      <ZudFormTextInput
        name="recipientName"
        label="Name"
        defaultValue={recipientName}
        rules={{ required: true }}
        autoCapitalize="words"
        onChangeText={text => onUpdate({ recipientName: text })}
      />
      <ZudFormTextInput
        name="recipientEmail"
        label="Email"
        defaultValue={recipientEmail}
        rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
        keyboardType="email-address"
        autoCapitalize="none"
        onChangeText={text => onUpdate({ recipientEmail: text.trim() })}
      />
      <ZudFormTextInput
        name="personalMessage"
        label="Personal Message"
        defaultValue={personalMessage}
        numberOfLines={4}
        onChangeText={text => onUpdate({ personalMessage: text })}
      />
    </ZudContainer>
  );
}
