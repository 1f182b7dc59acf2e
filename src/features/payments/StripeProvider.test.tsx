import { SessionForTests } from '@test/SessionForTests';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { BrandingContextProvider, selectBranding } from '@/core';
import { CardReaderRoot } from '@/sdk/card-reader';
import { forgetPaymentCustomer, PaymentsRoot } from '@/sdk/payments';
import { StripeProvider } from './StripeProvider';

jest.mock('@/sdk/card-reader', () => ({ CardReaderRoot: jest.fn(({ children }: PropsWithChildren) => children) }));
jest.mock('@/sdk/payments', () => ({
  PaymentsRoot: jest.fn(({ children }: PropsWithChildren) => children),
  forgetPaymentCustomer: jest.fn(async () => {}),
}));

function Payments({ publicKey, accountId }: { publicKey?: string; accountId?: string }) {
  const generalInformation = { stripe_public_key__c: publicKey, stripe_account_id: accountId };
  return (
    <SessionForTests>
      <BrandingContextProvider value={selectBranding({ branding: { generalInformation } }, [], 'dunbrisk')}>
        <StripeProvider />
      </BrandingContextProvider>
    </SessionForTests>
  );
}

test('the key of the payment provider is used once its account is known too, and then kept', () => {
  const getKey = () => jest.mocked(PaymentsRoot).mock.lastCall?.[0].publishableKey;
  const { rerender } = render(<Payments publicKey="pk_1" />);
  expect(getKey()).toBe('');
  rerender(<Payments publicKey="pk_1" accountId="acct_1" />);
  expect(getKey()).toBe('pk_1');
  rerender(<Payments accountId="acct_1" />);
  expect(getKey()).toBe('pk_1');
});

test('card readers get their token from the platform', async () => {
  render(<Payments />);
  const getToken = jest.mocked(CardReaderRoot).mock.lastCall?.[0].getConnectionToken;
  expect(await getToken?.()).toContain('/sandbox/payments');
});

const Lane = ({ customer }: { customer: string }) => (
  <SessionForTests as="attendant" impersonatingUserId={customer}>
    <StripeProvider />
  </SessionForTests>
);

test('the payment library forgets who paid when another customer is served', () => {
  const { rerender } = render(<Lane customer="user-member" />);
  jest.mocked(forgetPaymentCustomer).mockClear();
  rerender(<Lane customer="user-member" />);
  expect(forgetPaymentCustomer).not.toHaveBeenCalled();
  rerender(<Lane customer="user-family" />);
  expect(forgetPaymentCustomer).toHaveBeenCalledTimes(1);
});
