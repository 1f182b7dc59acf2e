import { ThemeForTests } from '@test/renderWithTheme';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ModalContext, type ModalContextValue } from '@/core';
import { usePaymentMethodsContextProvider } from './usePaymentMethodsContextProvider';

const modal = { showError: jest.fn(), lottieAnimation: jest.fn() };
const refreshAccounts = jest.fn(async () => {});

async function start() {
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests>
      <ModalContext value={modal as unknown as ModalContextValue}>
        <SessionForTests as="member">{children}</SessionForTests>
      </ModalContext>
    </ThemeForTests>
  );
  const { result, rerender } = renderHook(
    ({ customerId }: { customerId?: string }) => usePaymentMethodsContextProvider(customerId, refreshAccounts),
    { wrapper, initialProps: { customerId: 'cus_1' } },
  );
  await waitFor(() => expect(result.current.loadingUserPaymentInformation).toBe(false));
  return {
    cards: () => result.current,
    shown: () => result.current.userPaymentMethods?.map(({ card }) => card?.last4),
    rerender,
  };
}

const findCard = (last4: string) => {
  const saved = sandbox.data.cards.find(({ userId, card }) => userId === 'user-member' && card?.last4 === last4);
  if (!saved) throw new Error(`No card ${last4}.`);
  return saved;
};

test("another customer never sees the last one's cards, not even when theirs can't be loaded", async () => {
  const { cards, shown, rerender } = await start();
  expect(shown()).toEqual(['4242', '4444']);

  sandbox.failNext('list-payment-methods', 500);
  rerender({ customerId: 'cus_2' });
  expect(cards()).toMatchObject({ userPaymentMethods: undefined, loadingUserPaymentInformation: true });
  await waitFor(() => expect(cards().isError).toBe(true));
  expect(cards().defaultPaymentMethodReadOnly).toBeUndefined();
});

test('a new default card counts as set although what follows fails', async () => {
  const { cards, shown } = await start();
  refreshAccounts.mockRejectedValueOnce(new Error('No connection'));
  expect(await act(() => cards().changeDefaultPaymentMethod(findCard('4444').id, true))).toBe(true);
  expect(shown()).toEqual(['4444', '4242']);
  expect(modal.showError).not.toHaveBeenCalled();
  expect(cards().isUpdatingPayment).toBe(false);
});

test('a card that pays for a membership stays, and the customer learns why', async () => {
  const { cards, shown } = await start();
  const subscription = sandbox.data.accounts
    .flatMap(({ vehicles }) => vehicles)
    .find(({ vehicleId }) => vehicleId === 201)?.subscription;
  await act(() => cards().updateSubscriptionPaymentMethod(subscription?.id ?? '', findCard('4444').id, true));
  expect(modal.lottieAnimation).toHaveBeenCalledTimes(1);

  const refused = await act(() => cards().removePaymentMethod(findCard('4444').id));
  expect(refused).toEqual({ status: 'Failed', message: expect.stringContaining('pays for a membership') });
  await act(() => cards().removePaymentMethod(findCard('4242').id));
  expect(shown()).toEqual(['4444']);
});

test('a removed card goes, also where a gateway gives up before the server has finished', async () => {
  const { cards, shown } = await start();
  sandbox.finishLate('remove-payment-method');
  expect(await act(() => cards().removePaymentMethod(findCard('4444').id))).toEqual({ status: 'Success' });
  expect(shown()).toEqual(['4242']);
});

test.each([
  ['change-default-payment-method', 'Default payment method failed to update'],
  ['update-subscription-payment-method', 'Subscription payment method could not be updated'],
  ['update-payment-method-zip', "Payment method's billing zip code failed to update"],
  ['remove-payment-method', 'Payment method failed to be removed'],
])('a failure of %s is shown', async (path, message) => {
  const { cards } = await start();
  const { id } = findCard('4242');
  const operations: Record<string, () => Promise<unknown>> = {
    'change-default-payment-method': () => cards().changeDefaultPaymentMethod(id, true),
    'update-subscription-payment-method': () => cards().updateSubscriptionPaymentMethod('sub', id, true),
    'update-payment-method-zip': () => cards().updatePaymentMethodBillingZip(id, '53704'),
    'remove-payment-method': () => cards().removePaymentMethod(id),
  };
  sandbox.failNext(path, 500);
  const outcome = await act(() => operations[path]?.());
  expect(outcome).toEqual(path === 'remove-payment-method' ? { status: 'Failed' } : false);
  expect(modal.showError).toHaveBeenCalledWith(message);
  expect(cards().isUpdatingPayment).toBe(false);
});
