import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { PaymentFailedModalContent } from './PaymentFailedModalContent';

test.each([
  ['the error code', { code: 'expired_card', declineCode: 'insufficient_funds' }, {}, /has expired/],
  ['the decline code', { code: 'card_declined', declineCode: 'insufficient_funds' }, {}, /insufficient funds in your/],
  ["the tenant's words", { code: 'unheard_of' }, { CREDIT_CARD_ERROR_MESSAGE: '<p>Ask the cashier</p>' }, /Ask the/],
  ['the common reasons', {}, {}, /Blocked by the customer's bank/],
])('a refused card is explained by %s', (_, codes, texts, expected) => {
  renderWithTheme(<PaymentFailedModalContent loading={false} {...codes} />, { texts });
  expect(screen.getByText(expected)).toBeTruthy();
});
