import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EBrandingImage, EConfigurableText, getProperArticle } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useModal, useZudThemeContext } from '@/core';
import { toGiftCardCode } from '@/features/checkout/gift-cards/toGiftCardCode';
import {
  EkKeyboardAwareScrollView,
  FormComponent,
  FormLayout,
  type FormOperations,
  InformationModal,
  useSubmit,
  ZudBrandImage,
  ZudButtonWide,
  ZudContainer,
  ZudFormTextInput,
  ZudText,
} from '@/ui';
import { useRedeemGiftCard } from './useRedeemGiftCard';

/** Asks for the code of a gift card, whose value goes into the wallet. */
export function GiftCardsRedeemScreen() {
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const business = info?.name ?? '';
  const subtitle = text(EConfigurableText.GiftCardsRedeemScreen).replace('[BusinessName]', () => business);

  return (
    <EkKeyboardAwareScrollView
      testID={TEST_IDS.GiftCardsRedeemScreen_EkKeyboardAwareScrollView}
      style={{ backgroundColor: 'white' }}
      contentContainerStyle={{ padding: 20 }}
    >
      <ZudBrandImage
        testID={TEST_IDS.GiftCardsRedeemScreen_Image_GiftCards}
        image={EBrandingImage.GiftCards}
        height={200}
        resizeMode="contain"
      />
      <FormLayout style={{ gap: 16, paddingVertical: 16 }}>
        <ZudText.H5
          testID={TEST_IDS.GiftCardsRedeemScreen_EkTextBold_AddTenantSlugGiftCard}
          role="heading"
          fontWeight="bold"
          color="black"
          align="center"
        >
          {`Add ${getProperArticle(business)} ${business} Gift Card`}
        </ZudText.H5>
        {!!subtitle && (
          <ZudText.BodyMd
            testID={TEST_IDS.GiftCardsRedeemScreen_EkTextBold_BusinessNameSlug}
            fontWeight="light"
            color="black"
            align="center"
          >
            {subtitle}
          </ZudText.BodyMd>
        )}
        <FormComponent>
          <RedeemForm />
        </FormComponent>
      </FormLayout>
    </EkKeyboardAwareScrollView>
  );
}

interface RedeemValues {
  code: string;
}

function RedeemForm() {
  const { info } = useBrandingContext();
  const image = useZudThemeContext().images[EBrandingImage.GiftCards];
  const { goBack } = useNavigation();
  const { showError } = useModal();
  const text = useConfigurableText();
  const { redeemGiftCard } = useRedeemGiftCard();
  const [redeemedCents, setRedeemedCents] = useState<number>();

  const redeem = async ({ code }: RedeemValues, { setError }: FormOperations<RedeemValues>) => {
    const result = await redeemGiftCard(code);
    if (typeof result === 'number') return setRedeemedCents(result);
    // An error at the field keeps the form from being sent until the code is changed.
    if (result.needsOtherCode) setError('code', { message: result.message }, { shouldFocus: true });
    if (result.isSurprising) showError(result.message);
  };
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: redeem });

  return (
    <>
      <ZudFormTextInput
        testID={TEST_IDS.GiftCardsRedeemScreen_FormRowInput_RedeemHintDyn}
        name="code"
        label={text(EConfigurableText.GiftCardRedeemScreenHintText, 'Gift Card Code')}
        iconLeft={{ name: 'ticket' }}
        rules={{ required: 'Required' }}
        formatValue={toGiftCardCode}
        autoCapitalize="characters"
        autoFocus
        handleInputSubmit={handleInputSubmit}
      />
      <ZudButtonWide
        {...button}
        testID={TEST_IDS.GiftCardsRedeemScreen_FormSubmitButton_Redeem}
        buttonType="filled"
        colorType="accent"
        size="lg"
        label="Redeem"
      />
      <InformationModal
        visible={redeemedCents !== undefined}
        titleText="Congrats!"
        image={image.uri ? image : undefined}
        // Functions, so that a "$" stays one.
        bodyText={text(EConfigurableText.GiftCardsRedeemModal)
          .replace('[GiftCardValue]', () => (redeemedCents ? (redeemedCents / 100).toFixed(2) : '0'))
          .replace('[BusinessName]', () => info?.name || 'our carwash')}
        onClose={goBack}
      >
        <ZudContainer fullWidth padding={5}>
          <ZudButtonWide
            testID={TEST_IDS.GiftCardsRedeemScreen_EkButton_Close}
            buttonType="filled"
            colorType="accent"
            size="lg"
            label="Close"
            onPress={goBack}
          />
        </ZudContainer>
      </InformationModal>
    </>
  );
}
