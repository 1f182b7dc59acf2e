import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EAcknowledgmentKey } from '@/common';
import type { PromotionDetails } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import { EChipType } from '@/features/memberships/EChipType';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import type { Product } from '@/features/products/Product';
import { SIGNATURE_FOR_TESTS } from '@/sdk/signature/signaturePadForTests';
import { PlanSignupConfirmCheckoutRouterGlobal } from './PlanSignupConfirmCheckoutRouterGlobal';

jest.mock('@/sdk/signature', () => jest.requireActual('@/sdk/signature/signaturePadForTests'));

const user = userEvent.setup();
const [bright] = sandbox.data.products as [Product];
const submit = jest.fn();
const agree = jest.fn();

interface Circumstances extends Partial<ComponentProps<typeof PlanSignupConfirmCheckoutRouterGlobal>> {
  acknowledgmentKey?: EAcknowledgmentKey | 'NONE';
  promotion?: PromotionDetails;
}

function Checkout({ promotion, ...props }: Omit<Circumstances, 'acknowledgmentKey'>) {
  const { promotionDetails, setPromotionDetails } = usePlanSignup();
  if (promotion && !promotionDetails) setPromotionDetails(promotion);
  return (
    <PlanSignupConfirmCheckoutRouterGlobal
      submit={submit}
      onAcknowledgementComplete={agree}
      confirmButtonText="Buy"
      email="new@dunbrisk.test"
      loading={false}
      membershipPillData={{ chipType: EChipType.NonMember }}
      {...props}
    />
  );
}

/** Nora is about to buy the plan Bright. */
function open({ acknowledgmentKey = EAcknowledgmentKey.SelfSignUp, ...circumstances }: Circumstances = {}) {
  render(
    <PlanSignupProvider
      initialProduct={bright}
      initialPrice={bright.prices[0]}
      initialProducts={[bright]}
      acknowledgmentKey={acknowledgmentKey}
    >
      <Checkout {...circumstances} />
    </PlanSignupProvider>,
    { wrapper: inCustomerApp('new') },
  );
}

const button = (name: string) => screen.findByRole('button', { name });

test('the terms are signed before the plan can be bought, and the signature goes with it', async () => {
  open();
  expect(await button('Buy')).toBeDisabled();
  await user.press(await button('Membership Terms'));
  await user.press(await button('Cancel'));
  await user.press(await button('Membership Terms'));
  await user.press(await button('Agree'));
  expect(agree).toHaveBeenCalledWith(SIGNATURE_FOR_TESTS);
  expect(await screen.findByLabelText('Your signature')).toBeTruthy();

  await user.press(await button('Buy'));
  expect(submit).toHaveBeenCalledWith(SIGNATURE_FOR_TESTS);
});

test.each<[string, Circumstances, boolean]>([
  ['there are no terms', { acknowledgmentKey: 'NONE' }, true],
  [
    'the customer is told what stands in the way',
    { validationMessage: 'Choose a vehicle', disableSubmit: true },
    false,
  ],
  ['it is being bought', { acknowledgmentKey: 'NONE', loading: true }, false],
])('where %s, no signature decides about the button', async (_, circumstances, isEnabled) => {
  open(circumstances);
  const buy = await button('Buy');
  await waitFor(() => (isEnabled ? expect(buy).toBeEnabled() : expect(buy).toBeDisabled()));
});

test('a promotion is told with its end, also one that costs nothing at first', async () => {
  open({
    promotion: {
      promotionalPriceInCents: 0,
      promotionEndDate: '2026-05-04T12:00:00',
      priceAfterPromotionInCents: 1999,
    },
  });
  expect(await screen.findByText('$0.00')).toBeTruthy();
  expect(screen.getByText('5/4/2026')).toBeTruthy();
  expect(screen.getByText('$19.99')).toBeTruthy();
});
