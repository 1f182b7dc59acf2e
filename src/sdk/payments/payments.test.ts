import { initPaymentSheet, presentPaymentSheet } from '@stripe/stripe-react-native';
import { setAppState } from '@test/setAppState';
import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { appState } from '@/sdk/app-state';
import type { ApplePaySettings } from './PaymentSheet';

jest.mock('@stripe/stripe-react-native', () => ({
  initPaymentSheet: jest.fn(async () => ({})),
  presentPaymentSheet: jest.fn(async () => ({})),
  StripeProvider: () => null,
}));

const { preparePaymentSheet, PaymentsRoot } = jest.requireActual<typeof import('./index')>('./index');

test('Apple Pay learns what is paid again and again where the library looks for it', async () => {
  const billing = {
    paymentType: 'Recurring',
    label: 'Plan',
    amount: '20',
    intervalUnit: 'month',
    intervalCount: 1,
  } as const;
  const request: ApplePaySettings['request'] = {
    type: 'Recurring',
    description: 'Monthly',
    billingAgreement: 'Monthly',
    managementUrl: 'https://dunbrisk.test',
    billing,
  };
  await preparePaymentSheet({
    merchantDisplayName: 'Dunbrisk',
    clientSecret: { setup: 'seti_1' },
    applePay: { merchantCountryCode: 'US', cartItems: [billing], request },
  });
  expect(jest.mocked(initPaymentSheet).mock.lastCall?.[0].applePay).toEqual({
    merchantCountryCode: 'US',
    cartItems: [billing],
    request,
    ...request,
  });
});

test('who waits for a sheet whose screens go learns, once it is closed, that its end is unknown; the next one opens', async () => {
  const open = async () => (await preparePaymentSheet(PAYMENT)).present?.();
  jest.mocked(presentPaymentSheet).mockReturnValueOnce(new Promise(() => {}));
  const { unmount } = render(
    createElement(PaymentsRoot, { publishableKey: 'pk_1', merchantIdentifier: 'merchant.test' }),
  );
  const state = jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  const onEnd = jest.fn();
  const sheet = open();
  sheet.then(onEnd);
  await new Promise(process.nextTick);
  state.mockReturnValue('background');
  jest.useFakeTimers();
  unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(onEnd).not.toHaveBeenCalled();

  state.mockReturnValue('active');
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  const error = await sheet;
  expect(error).toMatchObject({ code: 'Failed' });
  expect(error?.isRefusal).toBeFalsy();
  expect(await open()).toBeUndefined();
});

test('a sheet that is ready while the customer is in another app opens when they are back, also if its screens went', async () => {
  jest.useFakeTimers();
  const payInAMinute = () => new Promise<object>(resolve => setTimeout(resolve, 60_000, {}));
  jest.mocked(presentPaymentSheet).mockClear().mockImplementationOnce(payInAMinute);
  const state = jest.spyOn(appState, 'getCurrent').mockReturnValue('background');
  const { unmount } = render(
    createElement(PaymentsRoot, { publishableKey: 'pk_1', merchantIdentifier: 'merchant.test' }),
  );
  const { present } = await preparePaymentSheet(PAYMENT);
  const onEnd = jest.fn();
  present?.().then(onEnd);
  unmount();
  await jest.advanceTimersByTimeAsync(1000);
  expect(presentPaymentSheet).not.toHaveBeenCalled();

  state.mockReturnValue('active');
  await setAppState('active');
  await jest.advanceTimersByTimeAsync(50_000);
  expect(presentPaymentSheet).toHaveBeenCalledTimes(1);
  // Whoever heard of a failure now could pay once more.
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onEnd).toHaveBeenCalledWith(undefined);
  jest.useRealTimers();
});

const PAYMENT = { merchantDisplayName: 'Dunbrisk', clientSecret: { payment: 'pi_1' } };
