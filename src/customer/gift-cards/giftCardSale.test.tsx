import { StackActions } from '@react-navigation/native';
import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EGiftCardPurchaseType, EGiftCardTypeId } from '@/common';
import { navigationRef } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { GiftCardSaleForTests } from '@/features/gift-cards/GiftCardSaleForTests';
import type { GiftCardPurchaseSelections } from '@/features/gift-cards/purchase/useGiftCardPurchaseSelections';
import { GiftCardReviewPaymentScreenCustomerApp } from './GiftCardReviewPaymentScreenCustomerApp';

const user = userEvent.setup();
const onPurchaseComplete = jest.fn();

/** The last step: $50 for a friend, for $40, unless told otherwise. */
function review(selections: GiftCardPurchaseSelections = {}) {
  const promotion = sandbox.data.tables.giftCardPromotion?.[0] as unknown as GiftCardPromotion;
  const friend = { recipientName: 'Jo', recipientEmail: 'jo@friends.test' };
  const initialSelections = { purchaseType: EGiftCardPurchaseType.Digital, promotion, ...friend, ...selections };
  render(
    <GiftCardSaleForTests initialSelections={initialSelections} onPurchaseComplete={onPurchaseComplete}>
      <GiftCardReviewPaymentScreenCustomerApp />
    </GiftCardSaleForTests>,
    { wrapper: inCustomerApp() },
  );
}

const getBody = (path: string) => sandbox.requests.find(request => request.path.endsWith(path))?.body;

test('a card that could not be got after the payment is got without another one, also from a late server', async () => {
  review();
  await screen.findByText('($10.00)');
  sandbox.failNext('get-purchase', 500);
  await press('Purchase');
  await press('Pay $40.00');
  await screen.findByText(/Your payment went through, but/);
  await press('Close');

  sandbox.finishLate('get-purchase');
  await press('Finish Purchase');
  await screen.findByText('We have sent $50.00 to Jo.');
  expect(sandbox.charges).toMatchObject([{ amount: 4000 }]);
  expect(sandbox.data.reports.giftCardEmails).toMatchObject([{ to: 'jo@friends.test' }]);
});

test("what the customer owes from before stands above the total that it's part of", async () => {
  sandbox.data.walletCents['user-member'] = -300;
  review();
  expect(await screen.findByText('$43.00')).toBeOnTheScreen();
  expect(screen.getByText('Gift Card Balance Applied')).toBeOnTheScreen();
  expect(screen.getByText('$3.00')).toBeOnTheScreen();
});

test('whoever leaves before the card could be got has sent it all the same', async () => {
  review();
  sandbox.failNext('get-purchase', 500);
  await press('Purchase');
  await press('Pay $40.00');
  await screen.findByText(/Your payment went through, but/);
  await press('Close');
  act(() => navigationRef.dispatch(StackActions.replace('Root')));
  await screen.findByText('We have sent $50.00 to Jo.');
  expect(sandbox.charges).toMatchObject([{ amount: 4000 }]);
  expect(sandbox.data.reports.giftCardEmails).toMatchObject([{ to: 'jo@friends.test' }]);
});

test('a card that was not e-mailed counts as sent once it is', async () => {
  review({ recipientEmail: 'jo@friends.invalid' });
  await press('Purchase');
  await press('Pay $40.00');
  await screen.findByText(/A gift card for \$50.00 .* the email to jo@friends.invalid failed/);

  await press('Adjust email and send here');
  await press('Resend Email');
  await screen.findByText('Email could not be sent.  Please try again.');
  expect(screen.queryByText('Your gift is on its way')).toBeNull();
  await press('Back');

  const field = await screen.findByLabelText('Email');
  await user.clear(field);
  await user.type(field, 'jo@friends.test');
  await press('Resend Email');
  await screen.findByText('Your gift is on its way');
  expect(sandbox.data.reports.giftCardEmails).toMatchObject([{ to: 'jo@friends.test' }]);
  // The header has one of that name too.
  await user.press(screen.getByText('Close'));
  expect(onPurchaseComplete).toHaveBeenCalledTimes(1);
});

test('the receipt comes by text, or not', async () => {
  review();
  await press('Purchase');
  await press('Pay $40.00');
  await press('Send Receipt');
  await press('Skip');
  await press('Send Receipt');
  await user.type(await screen.findByLabelText('Phone Number'), '6085550123');
  await press('Send Receipt');
  await waitFor(() => expect(onPurchaseComplete).toHaveBeenCalledTimes(1));
  expect(sandbox.data.reports.texts).toMatchObject([
    { phoneNumber: '+16085550123', message: expect.stringMatching(/receipt for your purchase: http/) },
  ]);
});

test('a digital card carries nothing of a physical one whose sale came to nothing', async () => {
  review({ giftCardCode: '6006491286999911', giftCardType: EGiftCardTypeId.WorldGiftCard });
  await screen.findByText('Total Due Today');
  expect(getBody('create-purchase')).toEqual({
    value: { type: 'Cents', value: 4000 },
    paymentType: 2,
    purchaseType: 'DIGITAL',
    giftCardType: 1,
    recipientName: 'Jo',
    recipientEmail: 'jo@friends.test',
    promotionId: 1,
  });
});

test('a promotion that has ended meanwhile is not sold', async () => {
  const [promotion] = sandbox.data.tables.giftCardPromotion as unknown as GiftCardPromotion[];
  review({
    promotion: { ...(promotion as GiftCardPromotion), effective_to: new Date(Date.now() - 60_000).toISOString() },
  });
  await press('Purchase');
  await screen.findByText(/promotion has expired, please select a different promotion/);
  expect(screen.queryByText('Pay $40.00')).toBeNull();
});
