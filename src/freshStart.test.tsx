import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { ALL_BUT_THE_DATE } from '@test/allButTheDate';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EProductCategory } from '@/common';
import { useOnReturn } from '@/core';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { useWalletContext } from '@/features/wallet/WalletContext';

const SHINE = { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 };

function Checkout() {
  // The renewal that begins with this belongs to the start that ends.
  useOnReturn(useWalletContext().refreshWalletBalance);
  const { invoice } = useInvoice(async () =>
    describeInvoice(sandbox.data, createInvoice(sandbox.data, 'user-member', [SHINE])),
  );
  return invoice && <Text>Checkout</Text>;
}

test('a checkout that was left for so long that the sign-in has run out is given up', async () => {
  jest.useFakeTimers({ doNotFake: ALL_BUT_THE_DATE });
  render(<Checkout />, { wrapper: inCustomerApp() });
  await screen.findByText('Checkout');
  const left = sandbox.data.invoices.at(-1);

  await setAppState('background');
  jest.setSystemTime(Date.now() + 61 * 60_000);
  await setAppState('active');
  await waitFor(() => expect(left?.status).toBe('deleted'));
  jest.useRealTimers();
});
