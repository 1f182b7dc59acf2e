import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EGiftCardPurchaseType } from '@/common';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { GiftCardSaleForTests } from '@/features/gift-cards/GiftCardSaleForTests';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import type { GiftCardPurchaseSelections } from '@/features/gift-cards/purchase/useGiftCardPurchaseSelections';
import { GiftCardRecipientInformationForm } from './GiftCardRecipientInformationForm';
import { GiftCardSelectPromotionScreenGlobal } from './GiftCardSelectPromotionScreenGlobal';

const user = userEvent.setup();

const { Digital, Physical, Reload } = EGiftCardPurchaseType;
const OFFER = 'Give $50, pay $40';
const OWN_AMOUNT = 'SEND ALTERNATE AMOUNT';

function Chosen() {
  const { promotion, giftAmount } = useGiftCardPurchaseContext().purchaseSelections;
  return (
    <Text>{`${promotion ? `Promotion ${promotion.id}` : 'No promotion'}, ${giftAmount ? `${giftAmount} cents` : 'no amount'}`}</Text>
  );
}

describe('after the promotions', () => {
  const goTo = jest.fn();
  const open = (purchaseType: EGiftCardPurchaseType) =>
    render(
      <GiftCardSaleForTests
        initialSelections={{ purchaseType, giftAmount: 1000 }}
        goToRecipientInfoScreen={replace => goTo('recipient', !!replace)}
        goToPaymentScreen={() => goTo('payment')}
        goToReloadScreen={replace => goTo('reload', !!replace)}
      >
        <GiftCardSelectPromotionScreenGlobal />
        <Chosen />
      </GiftCardSaleForTests>,
      { wrapper: inCustomerApp() },
    );

  test.each([
    [Digital, OFFER, ['recipient', false]],
    [Digital, OWN_AMOUNT, ['recipient', false]],
    [Physical, OFFER, ['payment']],
    [Physical, OWN_AMOUNT, ['recipient', false]],
    [Reload, OFFER, ['reload', false]],
  ])('the sale of a card (%s) with "%s" goes on to %j', async (kind, choice, next) => {
    open(kind);
    await press(choice);
    expect(goTo.mock.calls).toEqual([next]);
    // One or the other sets the price.
    screen.getByText(choice === OFFER ? 'Promotion 1, no amount' : 'No promotion, 1000 cents');
  });

  test('offers that could not be loaded are not passed over', async () => {
    sandbox.failNext('giftCardPromotion', 500);
    open(Digital);
    await screen.findByText(/could not load our gift card offers/);
    expect(goTo).not.toHaveBeenCalled();
    await press('Try again');
    await press(OFFER);
    expect(goTo.mock.calls).toEqual([['recipient', false]]);
  });

  test('whoever can not wait for the offers chooses an amount', async () => {
    sandbox.failAlways('giftCardPromotion', 500);
    open(Physical);
    await press(OWN_AMOUNT);
    expect(goTo.mock.calls).toEqual([['recipient', false]]);
  });

  test('nobody is asked to choose where nothing is on offer, or only for some minutes more', async () => {
    const [promotion] = sandbox.data.tables.giftCardPromotion ?? [];
    Object.assign(promotion ?? {}, { effective_to: new Date(Date.now() + 59 * 60_000).toISOString() });
    open(Digital);
    await waitFor(() => expect(goTo.mock.calls).toEqual([['recipient', true]]));
  });
});

describe('the amount', () => {
  const onSubmit = jest.fn();
  let amount: number | undefined;

  function open(selections: GiftCardPurchaseSelections = {}) {
    amount = undefined;
    render(
      <GiftCardRecipientInformationForm
        purchaseSelections={{ purchaseType: Physical, ...selections }}
        onUpdate={({ giftAmount }) => (amount = giftAmount)}
        onSubmit={onSubmit}
        onCancel={() => {}}
      />,
      { wrapper: CheckoutForTests },
    );
  }
  const type = async (text: string) => {
    const field = await screen.findByLabelText('Other amount');
    await user.clear(field);
    await user.type(field, text);
  };

  test('is the first that is offered, until another one is chosen', async () => {
    open();
    await waitFor(() => expect(amount).toBe(1000));
    await press('$50');
    expect(amount).toBe(5000);
    await press('Next');
    expect(onSubmit).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['19.99', 1999, true],
    ['250', 25_000, true],
    ['251', 25_100, false],
    ['0.5', 50, false],
  ])('may be typed: %s', async (text, cents, isValid) => {
    open();
    await type(text);
    expect(amount).toBe(cents);
    await press('Next');
    expect(onSubmit).toHaveBeenCalledTimes(isValid ? 1 : 0);
  });

  test('is still needed after "other", and no longer typed after a press on another one', async () => {
    open({ giftAmount: 3000 });
    expect(await screen.findByLabelText('Other amount')).toHaveDisplayValue('30');
    await press('$25');
    expect(screen.getByLabelText('Other amount')).toHaveDisplayValue('');
    await press('other');
    await press('Next');
    expect(onSubmit).not.toHaveBeenCalled();
  });
});
