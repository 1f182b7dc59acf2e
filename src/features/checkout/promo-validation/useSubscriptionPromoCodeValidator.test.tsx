import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ESubscriptionSource } from '@/common';
import { changeDeviceUses } from './couponDeviceUses';
import { useSubscriptionPromoCodeValidator } from './useSubscriptionPromoCodeValidator';

async function validate(code: string, priceId: number | null = 201) {
  const membership = {
    type: 'NEW_SUBSCRIPTION',
    priceId,
    subtotal: 2799,
    vehicleId: 201,
    source: ESubscriptionSource.New,
    locationId: null,
  } as const;
  const wrapper = ({ children }: PropsWithChildren) => <SessionForTests>{children}</SessionForTests>;
  const { result } = renderHook(() => useSubscriptionPromoCodeValidator(membership), { wrapper });
  return act(() => result.current.validatePromoCode(code));
}

test('a coupon is refused once this device has used it as often as it may, or another of its group', async () => {
  const code = sandbox.data.promoCodes.find(candidate => candidate.code === 'ONCE');
  if (!code) throw new Error('No sample code');
  expect(await validate('ONCE')).toMatchObject({ valid: true, promoCode: { code: 'ONCE' } });

  await changeDeviceUses({ ...code.coupon, stripe_coupon_id: 'another' }, 1);
  expect(await validate('ONCE')).toMatchObject({
    valid: false,
    rejectionMessage: expect.stringContaining('COUPON LIMIT REACHED'),
  });
});

test('whatever goes wrong is a refusal', async () => {
  expect(await validate('SPRING', null)).toMatchObject({ valid: false, rejectionMessage: 'No Promo Code' });
  expect(await validate('FREEWASH')).toMatchObject({ valid: false, rejectionMessage: expect.stringContaining('type') });
  sandbox.loseNext('promo-code/validate-new-subscription');
  expect(await validate('SPRING')).toMatchObject({
    valid: false,
    rejectionMessage: 'There was an error redeeming this coupon, please contact support.',
  });
});
