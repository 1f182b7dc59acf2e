import { StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import {
  CodeScanDottedOverlay,
  FormComponent,
  useSubmit,
  ZudActionButtonFooter,
  ZudBrandImage,
  ZudContainer,
  ZudFormScanCodeButton,
  ZudFormTextInput,
  ZudKeyboardAwareScrollContainer,
  ZudText,
} from '@/ui';
import { type RedemptionForm, useRedeemPrepaidPromotion } from './useRedeemPrepaidPromotion';

/** Whoever was given washes or a plan loads them with the code from their e-mail. */
export function PrepaidPromotionsLoadFromCodeScreen() {
  return (
    <FormComponent>
      <CodeForm />
    </FormComponent>
  );
}

function CodeForm() {
  const text = useConfigurableText();
  const promotionsName = text(EConfigurableText.PrepaidPromotionsName, 'Prepaid Promotions');
  const { redeemPrepaidPromotion } = useRedeemPrepaidPromotion();
  const submit = useSubmit<RedemptionForm>({
    submitFormAction: redeemPrepaidPromotion,
    failureMessage: 'Please try another code.',
    // A scanned code doesn't count as a change.
    checkIsDirty: false,
  });

  return (
    <View style={styles.screen}>
      <ZudKeyboardAwareScrollContainer padding={4} gap={4}>
        <View style={styles.image}>
          <ZudBrandImage image={EBrandingImage.PrepaidWashScreen} aspectRatio={1} resizeMode="contain" />
        </View>
        <ZudText.BodyXxl fontWeight="bold" color="black" align="center" role="heading">
          {`Redeem ${promotionsName} code`}
        </ZudText.BodyXxl>
        <ZudText.BodyMd align="center" color="grayDark">
          {getInfoMessage(text)}
        </ZudText.BodyMd>
        <ZudContainer flexDirection="row" alignItems="center" gap={2}>
          <ZudContainer flex={1}>
            <ZudFormTextInput
              name="code"
              label={`${promotionsName} Code`}
              iconLeft={{ name: 'ticket' }}
              rules={{ required: 'Required' }}
              formatValue={typed => typed.toUpperCase()}
              autoCapitalize="characters"
              autoFocus
            />
          </ZudContainer>
          <ZudFormScanCodeButton inputName="code" overlay={<CodeScanDottedOverlay size="largeQr" />} />
        </ZudContainer>
      </ZudKeyboardAwareScrollContainer>
      <ZudActionButtonFooter actions={[{ label: 'Redeem', mode: 'principal-action', ...submit.button }]} />
    </View>
  );
}

function getInfoMessage(text: ReturnType<typeof useConfigurableText>) {
  const plansName = text(EConfigurableText.PrepaidPlansName, 'Prepaid Plans');
  const washesName = text(EConfigurableText.PrepaidWashesName, 'Prepaid Washes');
  return text(
    EConfigurableText.PrepaidPromotionLoadFromCodeScreenInfoMessage,
    'Enter the code for your [PREPAID_WASHES_NAME] or [PREPAID_PLANS_NAME] below to load.',
    'mayBeEmpty',
  )
    .replaceAll('[PREPAID_WASHES_NAME]', washesName)
    .replaceAll('[PREPAID_PLANS_NAME]', plansName);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  image: { width: '60%', maxWidth: 280, alignSelf: 'center' },
});
