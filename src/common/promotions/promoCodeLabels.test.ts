import { getPromoAmountOffFromStripePromo, getPromoCodeAmountOffLabel } from './promoCodeLabels';

test.each([
  [{ amountOff: 500, duration: 'once' }, '$5.00 off'],
  [{ percentOff: 20, duration: 'repeating', durationInMonths: 3 }, '20% off for 3 months'],
  [{ percentOff: 20, duration: 'repeating', durationInMonths: 1 }, '20% off for 1 month'],
  [{ fixedPrice: 0, amountOff: null, duration: 'forever' }, '$0.00 plan price'],
  [{ amountOff: 500, labelOverride: ' Staff deal ' }, 'Staff deal'],
  [{ duration: 'repeating', durationInMonths: 3 }, ''],
])('the discount %j is labelled "%s"', (discount, label) => expect(getPromoCodeAmountOffLabel(discount)).toBe(label));

test('an applied code is labelled by its coupon', () => {
  expect(getPromoAmountOffFromStripePromo({ coupon: { percent_off: 12.5 } })).toBe('12.5% off');
  expect(getPromoAmountOffFromStripePromo(undefined)).toBe('');
});
