import { pressText } from '@test/press';
import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { StripePromotionCode } from '@/common';
import { PromotionCodeModal } from './PromotionCodeModal';

const SPRING: StripePromotionCode = {
  stripe_promotion_code_id: 'promo_1',
  code: 'SPRING',
  coupon: { stripe_coupon_id: 'coupon_1', amount_off: 500 },
};
const LISTED = { code: 'SPRING', stripePromotionCodeId: 'promo_1', stripeCouponId: 'coupon_1', amountOff: 500 };
const FAILURE = 'An error occurred while validating the promo code';

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a typed code is checked without the blanks around it, applied, and the modal closes', async () => {
  const { validatePromoCode, applyPromoCode, onClose } = open();
  expect(await screen.findByRole('button', { name: 'Apply Code' })).toBeDisabled();

  await typeAndApply(' spring ');
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(validatePromoCode).toHaveBeenCalledWith('spring');
  expect(applyPromoCode).toHaveBeenCalledWith(SPRING);
});

test.each([
  ['is refused', { validatePromoCode: async () => ({ valid: false, rejectionMessage: 'Expired.' }) }, 'Expired.'],
  ['gets no answer', { validatePromoCode: async () => null }, FAILURE],
  ['is accepted without its record', { validatePromoCode: async () => ({ valid: true }) }, FAILURE],
  ["can't be checked", { validatePromoCode: () => Promise.reject(new Error('Offline')) }, FAILURE],
  ["can't be applied", { applyPromoCode: () => Promise.reject(new Error('Busy')) }, FAILURE],
])('when a code %s, the modal says so and lets one try another', async (_, props, message) => {
  const { onClose } = open(props);
  await typeAndApply('SPRING');
  expect(await screen.findByText(message)).toBeVisible();
  expect(screen.getByText('Invalid Code')).toBeVisible();
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Go Back'));
  expect((await screen.findByLabelText('Enter Promo Code')).props.value).toBeFalsy();
});

test('staff pick a code from their list, and come back to it when it is refused', async () => {
  const validatePromoCode = jest.fn(async () => ({ valid: false, rejectionMessage: 'Expired.' }));
  open({
    validatePromoCode,
    promoCodePickerConfig: { showPromoCodePicker: true, getPromotionCodes: async () => [LISTED] },
  });
  await pressText('SPRING: $5.00 off');
  expect(await screen.findByText('Expired.')).toBeVisible();
  expect(validatePromoCode).toHaveBeenCalledWith('SPRING');

  fireEvent.press(screen.getByText('Go Back'));
  expect(await screen.findByText('SPRING: $5.00 off')).toBeVisible();
});

test.each([
  ['is empty', async () => []],
  ["can't be loaded", () => Promise.reject(new Error('Offline'))],
])('when the list %s, staff type the code', async (_, getPromotionCodes) => {
  open({ promoCodePickerConfig: { showPromoCodePicker: true, getPromotionCodes } });
  expect(await screen.findByLabelText('Enter Promo Code')).toBeVisible();
  expect(screen.queryByLabelText('Go back')).toBeNull();
});

test('a code that is still being checked when the modal closes is not applied', async () => {
  let answer = (_: { valid: boolean; promoCode: StripePromotionCode }) => {};
  const { applyPromoCode, unmount } = open({
    validatePromoCode: () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  });
  await typeAndApply('SPRING');
  unmount();
  await act(async () => answer({ valid: true, promoCode: SPRING }));
  expect(applyPromoCode).not.toHaveBeenCalled();
});

test.each([
  ['a phone', PHONE],
  ['a tablet', TABLET],
])('on %s a code can be scanned where that is allowed', async (_, window) => {
  open({ showScanCodeAtCheckout: true }, window);
  await pressText('Scan Code');
  expect(await screen.findByText('Scan Promo Code')).toBeVisible();
});

function open(props: Partial<ComponentProps<typeof PromotionCodeModal>> = {}, window = TABLET) {
  const validatePromoCode = jest.fn(async () => ({ valid: true, promoCode: SPRING }));
  const [applyPromoCode, onClose] = [jest.fn(), jest.fn()];
  const operations = { validatePromoCode, applyPromoCode, onClose };
  const view = renderWithTheme(<PromotionCodeModal visible {...operations} {...props} />, { window });
  return { ...view, ...operations };
}

async function typeAndApply(code: string) {
  fireEvent.changeText(await screen.findByLabelText('Enter Promo Code'), code);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Apply Code' })).toBeEnabled());
  await act(async () => void fireEvent.press(screen.getByText('Apply Code')));
}
