import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { toGiftCardCode } from '@/features/checkout/gift-cards/toGiftCardCode';
import { CodeScanShadedOverlay, ZudContainer, ZudFormScanCodeButton, ZudFormTextInput, ZudText } from '@/ui';

export interface GiftCardCodeForm {
  giftCardCode: string;
}

const NAME = 'giftCardCode' satisfies keyof GiftCardCodeForm;

interface GiftCardCodeInputProps {
  defaultValue?: string;
  /** Hears of each code, typed or scanned. */
  onChangeCode?: (code: string) => void;
  onBlur?: () => void;
}

/** The code of a card, in a form. */
export function GiftCardCodeInput({ defaultValue, onChangeCode, onBlur }: GiftCardCodeInputProps) {
  const text = useConfigurableText();
  return (
    <ZudContainer testID={TEST_IDS.GiftCardCodeInput_ZudContainer_Ancestor} gap={4}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Gift Card
      </ZudText.BodyLg>
      <ZudContainer
        testID={TEST_IDS.GiftCardCodeInput_ZudContainer_Parent}
        flexDirection="row"
        alignItems="center"
        gap={2}
      >
        <ZudContainer flex={1}>
          <ZudFormTextInput
            name={NAME}
            label="Gift Card Code"
            defaultValue={defaultValue}
            rules={{ required: true }}
            formatValue={toGiftCardCode}
            autoCapitalize="characters"
            onChangeText={onChangeCode}
            onBlur={onBlur}
          />
        </ZudContainer>
        <ZudFormScanCodeButton
          testID={TEST_IDS.GiftCardCodeInput_ZudFormScanCodeButton}
          accessibilityLabel="Scan gift card QR code icon button"
          inputName={NAME}
          onScan={onChangeCode}
          overlay={
            <CodeScanShadedOverlay
              header={text(EConfigurableText.AmGiftCardScanCardInstructionsHeader)}
              body={text(EConfigurableText.AmGiftCardScanCardInstructionsBody)}
            />
          }
        />
      </ZudContainer>
    </ZudContainer>
  );
}
