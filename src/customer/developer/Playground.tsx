import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { TEST_IDS } from '@/core';
import type { ValidPromoCode } from '@/features/checkout/scanned-promo-codes/PromoCodeValidModal';
import { usePromoCodeModals } from '@/features/checkout/scanned-promo-codes/usePromoCodeModals';
import { ZudButton, ZudButtonWide, ZudContainer, ZudText } from '@/ui';

/** Shows staff how a promo code fares, without one. */
export function Playground() {
  const { promoCodeModals, closeModal, showValidModal, showInvalidModal, showIneligibleWashTypeModal } =
    usePromoCodeModals();

  return (
    <>
      <ScrollView testID={TEST_IDS.Playground_ZudContainer_Examples}>
        <ZudContainer padding={4} gap={2}>
          <ZudText.H4 fontWeight="bold" color="primaryDark">
            Promo Code Modal Playground
          </ZudText.H4>
          <Group name="Valid">
            {VALID_CODES.map(({ label, days, ...code }) => (
              <ZudButtonWide
                key={code.code}
                colorType="primary"
                textTransform="none"
                label={label}
                onPress={() =>
                  showValidModal({
                    ...code,
                    expiration: days ? inDays(days) : undefined,
                    currentLocationName: 'Brindlemoor Commons',
                    onContinue: doNothing,
                    onCancel: doNothing,
                  })
                }
              />
            ))}
          </Group>
          <Group name="Invalid">
            {INVALID_CODES.map(({ label, message }) => (
              <ZudButtonWide
                key={label}
                buttonType="outlined"
                colorType="error"
                textTransform="none"
                label={label}
                onPress={() => showInvalidModal({ message, onTryAnother: doNothing, onCancel: doNothing })}
              />
            ))}
          </Group>
          <Group name="Ineligible Wash Type (Image Map)">
            <ZudButtonWide
              buttonType="outlined"
              colorType="warning"
              textTransform="none"
              label="Show Ineligible Modal"
              onPress={() => showIneligibleWashTypeModal({ onGoBack: doNothing, onContinueAtFullPrice: doNothing })}
            />
          </Group>
          <ZudButton buttonType="text" label="Close Modal" onPress={closeModal} />
        </ZudContainer>
      </ScrollView>
      {promoCodeModals}
    </>
  );
}

function Group({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <>
      <ZudText.CaptionMd fontWeight="bold" textTransform="uppercase" color="black">
        {name}
      </ZudText.CaptionMd>
      {children}
    </>
  );
}

type SampleCode = Pick<ValidPromoCode, 'code' | 'discount' | 'validFor' | 'redemptionType'> & {
  label: string;
  /** Until it expires. */
  days?: number;
};

const VALID_CODES: SampleCode[] = [
  {
    label: 'Single Wash Type (FREEWASH)',
    code: 'FREEWASH',
    discount: 'Free',
    validFor: nameWashTypes('Exterior Wash'),
    redemptionType: 'WASH_TYPE',
    days: 30,
  },
  {
    label: 'Multi Wash Type (FREEMULTI)',
    code: 'FREEMULTI',
    discount: 'Free',
    validFor: nameWashTypes('Exterior', 'Premium', 'Ultimate'),
    redemptionType: 'WASH_TYPE',
    days: 30,
  },
  {
    label: 'Partial Discount (50OFF)',
    code: '50OFF',
    discount: '50% off',
    validFor: nameWashTypes('Exterior', 'Premium'),
    redemptionType: 'WASH_TYPE',
    days: 30,
  },
  {
    label: 'Retail Invoice (RETAIL10)',
    code: 'RETAIL10',
    discount: '$10 off',
    validFor: [],
    redemptionType: 'INVOICE',
  },
];

const INVALID_CODES = [
  { label: 'Not Found', message: 'Promo code does not exist.' },
  { label: 'Expired', message: 'Promo code is expired.' },
];

function nameWashTypes(...names: string[]) {
  return names.map((name, index) => ({ washTypeId: index + 1, name }));
}

function inDays(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

function doNothing() {}
