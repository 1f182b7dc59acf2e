import type { PaymentMethod } from './PaymentMethodsContext';
import { selectPaymentMethods } from './selectPaymentMethods';

const MINUTE = 60;

const card = (id: string, minutesOld: number): PaymentMethod => ({
  id,
  created: Math.floor(Date.now() / 1000) - minutesOld * MINUTE,
  card: { brand: 'visa', last4: id, exp_month: 1, exp_year: 2030 },
});
const old = card('old', 120);
const recent = card('recent', 5);
const ids = (cards?: PaymentMethod[]) => cards?.map(({ id }) => id).join();

test.each<[string, PaymentMethod[], PaymentMethod | null, number | null, (string | undefined)[]]>([
  ['the default comes first', [recent, old], old, null, ['old', 'old,recent', 'old', 'old,recent']],
  [
    'without a default the first card is it',
    [recent, old],
    null,
    null,
    ['recent', 'recent,old', 'recent', 'recent,old'],
  ],
  ['a card of long ago is only shown to staff', [old, recent], old, 30, ['recent', 'recent', 'old', 'recent,old']],
  ['staff may have no card to charge', [old], old, 30, [undefined, '', 'old', 'old']],
  ['a customer without cards', [], null, null, [undefined, undefined, undefined, undefined]],
])('%s', (_, paymentMethods, defaultPaymentMethod, minutes, expected) => {
  const selected = selectPaymentMethods({ paymentMethods, defaultPaymentMethod }, minutes);
  expect([
    selected.defaultPaymentMethod?.id,
    ids(selected.userPaymentMethods),
    selected.defaultPaymentMethodReadOnly?.id,
    ids(selected.userPaymentMethodsReadOnly),
  ]).toEqual(expected);
});
