import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { GiftCardPriceRow, PromoPriceRow, TipPriceRow, WalletBalancePriceRow } from './adjustmentRows';
import { EkPriceRow } from './EkPriceRow';
import {
  AccountCreditsRow,
  AmountDueRow,
  OldGiftCardPriceRow,
  PreTaxAmountRow,
  SurchargeRow,
  TaxPriceRow,
  TipRow,
  TotalRow,
} from './invoiceRows';
import { PriceRow } from './PriceRow';
import { PromoPriceRowOld } from './PromoPriceRowOld';

test.each<[string, () => ReactElement, string[]]>([
  ['tax', () => <TaxPriceRow tax={60} />, ['Taxes', '$0.60']],
  ['no tax', () => <TaxPriceRow tax={0} />, []],
  ['an amount before tax', () => <PreTaxAmountRow amount={1030} tax={60} />, ['Pre-Tax Amount', '$10.30']],
  ['an amount without tax', () => <PreTaxAmountRow amount={1030} tax={0} />, []],
  ['a total', () => <TotalRow amount={123456} />, ['Total', '$1,234.56']],
  ['nothing due', () => <AmountDueRow amount={0} />, ['Amount Due', '$0.00']],
  ['no tip', () => <TipRow />, ['Tip', '$0.00']],
  [
    'a surcharge',
    () => <SurchargeRow surchargeAmount={30} surchargePercent={3.5} />,
    ['Credit Card Surcharge (3.5%)', '$0.30'],
  ],
  ['a gift card', () => <OldGiftCardPriceRow amount={500} code="GIFT" />, ['Gift Card (GIFT)', '($5.00)']],
  ['an unused gift card', () => <OldGiftCardPriceRow amount={0} code="GIFT" />, []],
  ['wallet credit', () => <AccountCreditsRow appliedBalance={-500} />, ['Gift Card Balance Applied', '($5.00)']],
  ['a debt', () => <AccountCreditsRow appliedBalance={500} />, ['Gift Card Balance Applied', '$5.00']],
  ['an empty wallet', () => <AccountCreditsRow appliedBalance={0} />, []],
  ['a promotion', () => <PromoPriceRowOld discount={250} />, ['Promo Discount', '($2.50)']],
  ['a coupon', () => <PromoPriceRowOld discount={250} removePromoCode={() => {}} />, ['Coupon ', '($2.50)']],
  [
    'a coupon for another price',
    () => <PromoPriceRowOld discount={0} label="SPRING" />,
    ['Coupon - SPRING', 'Applied'],
  ],
  ['no promotion', () => <PromoPriceRowOld discount={-100} />, []],
  [
    'a gift card put on by the customer',
    () => <GiftCardPriceRow amount={-123456} code="GIFT" />,
    ['Gift Card (GIFT)', '($1234.56)'],
  ],
  ['a code put on by the customer', () => <PromoPriceRow label="SPRING" discount={250} />, ['SPRING', '($2.50)']],
  ['a tip put on by the customer', () => <TipPriceRow amount={300} label="" />, ['Tip', '$3.00']],
  [
    'wallet credit put on by the customer',
    () => <WalletBalancePriceRow appliedBalance={-500} />,
    ['Gift Card Balance Applied', '($5.00)'],
  ],
])('%s', (_, renderRow, texts) => {
  renderWithTheme(renderRow(), { texts: { WALLET_NAME: '' } });
  expect(screen.queryAllByText(/.*/).map(({ props }) => String(props.children))).toEqual(texts);
});

test('rows carry the names that the tenant gives them', () => {
  renderWithTheme(
    <>
      <AccountCreditsRow appliedBalance={-500} />
      <TipRow tipAmount={300} />
      <SurchargeRow surchargeAmount={30} surchargePercent={3} />
    </>,
    {
      texts: {
        WALLET_NAME: 'Bubble Bucks',
        TIP_CHECKOUT_SCREEN_LINE_ITEM_LABEL: 'Thank you',
        SURCHARGE_LINE_ITEM_LABEL: 'Card fee',
      },
    },
  );
  for (const name of ['Bubble Bucks Balance Applied', 'Thank you', 'Card fee']) {
    expect(screen.getByText(name)).toBeOnTheScreen();
  }
});

test('while it changes, a row of a total keeps its name, and an adjustment shows only that it changes', () => {
  const { rerender } = renderWithTheme(<EkPriceRow loading left={{ text: 'Total' }} right={{ text: '$1.00' }} />);
  expect(screen.getByText('Total')).toBeOnTheScreen();
  expect(screen.queryByText('$1.00')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();

  rerender(<PriceRow loading leftText="SPRING" rightText="($1.00)" removeRow={() => {}} />);
  expect(screen.queryByText('SPRING')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
});

test.each<[string, (remove: () => unknown) => ReactElement]>([
  ['Remove SPRING', remove => <PromoPriceRow label="SPRING" discount={250} handleRemove={remove} />],
  ['Remove Coupon - SPRING', remove => <PromoPriceRowOld label="SPRING" discount={250} removePromoCode={remove} />],
])('%s', (name, renderRow) => {
  const remove = jest.fn(() => new Promise(() => {}));
  renderWithTheme(renderRow(remove));
  fireEvent.press(screen.getByRole('button', { name }));
  fireEvent.press(screen.getByRole('button', { name }));
  expect(remove).toHaveBeenCalledTimes(1);
});
