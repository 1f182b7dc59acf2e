import { useNavigation } from '@react-navigation/native';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { navigationRef, useOnChange } from '@/core';
import { WashScreen } from '@/customer/wash-tab/WashScreen';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCheckoutApi } from '@/features/wash-checkout/useCheckoutApi';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { WashWizardCodeScreen } from './codes/WashWizardCodeScreen';
import { RwThankYouForPurchase } from './endings/RwThankYouForPurchase';
import { PayPerWashScreen } from './PayPerWashScreen';
import { payForWash } from './unclaimed-washes/payForWashForTests';
import { useWashWizardSession } from './WashWizardSessionContext';

/** A wash for $14.00 is chosen, and its payment lies ahead. */
async function start(props: WizardProps = {}) {
  sandbox.data.billing.taxPercent = 0;
  if (props.isRemoteWash) placePhone({ latitude: 0, longitude: 0 });
  render(<Wizard {...props} />, { wrapper: inCustomerApp('new') });
  await screen.findByRole('button', { name: 'Checkout' });
}

type WizardProps = { isRemoteWash?: boolean; promoCode?: string; service?: string };

let linkedCode: string | null | undefined;

function Wizard({ isRemoteWash = false, promoCode, service }: WizardProps) {
  const { currentLocation, locationsWithDistance } = useLocationContext();
  const { initialized, initializeSession, setRemoteWashLocation, wizardLocation } = useWashWizardSession();
  const { washData, amountDue, setAmountDue, setInitialPromoCode, ...wash } = useGetWashContext();
  const { selectedVehicle } = useGarageContext();
  const { initiateCheckout } = useCheckoutApi();
  const navigation = useNavigation();
  linkedCode = wash.initialPromoCode;

  const isLocated = locationsWithDistance[0]?.distanceToUser !== undefined && !currentLocation === isRemoteWash;
  const isReady = isLocated && !!selectedVehicle;
  useOnChange(() => {
    if (isReady) initializeSession('1');
  }, [isReady]);
  useOnChange(() => {
    const [site] = locationsWithDistance;
    if (initialized && isRemoteWash && site) setRemoteWashLocation(site);
  }, [initialized]);

  const washType = initialized && washData?.find(({ name }) => name === 'Shine');
  useOnChange(async () => {
    if (!washType || !wizardLocation) return;
    const interiorWashType = washData?.find(({ name }) => name === service);
    wash.mergeWashSelections({ washType });
    wash.mergeInteriorWashSelections({ washType: interiorWashType });
    setInitialPromoCode(promoCode);
    const locationExtId = wizardLocation.external_id__c;
    const answer = await initiateCheckout({ washType, interiorWashType, locationExtId, isRemoteWash });
    if (!('checkoutId' in answer)) return;
    navigation.setParams({ checkoutId: answer.checkoutId } as never);
    setAmountDue(answer.amountDue);
  }, [!washType]);

  return amountDue && <PayPerWashScreen />;
}

async function closeMessage(text: string) {
  await screen.findByText(text);
  await press('Close');
  await waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());
}

const countPurchases = () => jest.mocked(logAnalyticsEvent).mock.calls.filter(([name]) => name === 'purchase').length;

async function expectWash(screenName: string) {
  await waitFor(() => expect(getRoute()).toMatchObject(['WashWizard', { state: { routes: [{ name: screenName }] } }]));
  expect(sandbox.charges).toMatchObject([{ amount: 1400 }]);
  expect(countPurchases()).toBe(1);
}

test.each([
  ['wash', false, 'validate-and-redeem', 'GeneratedCode'],
  ['wash for later', true, 'validate-remote-wash-payment', 'RwThankYouForPurchase'],
])('a %s is paid once, and had though its answer is late', async (_, isRemoteWash, call, screenName) => {
  await start({ isRemoteWash });
  sandbox.failNext(call, 500);
  await press('Checkout');
  await press('Pay $14.00');
  await closeMessage('Something went wrong. Please contact support.');

  expect(screen.getByText('Your payment went through')).toBeOnTheScreen();
  expect(navigationRef.canGoBack()).toBe(false);

  sandbox.finishLate(call);
  await press('Get Your Wash');
  await expectWash(screenName);
  expect([...sandbox.data.activities, ...sandbox.data.remoteWashes]).toHaveLength(1);
});

test.each([
  ['with its code', 'validate-and-redeem', WashWizardCodeScreen],
  ['from afar, and lies in the wallet', 'validate-remote-wash-payment', RwThankYouForPurchase],
])('a service that was bought beside a wash is named %s', async (_, call, NextScreen) => {
  const isRemoteWash = NextScreen === RwThankYouForPurchase;
  const service = 'Interior Refresh';
  for (const washType of sandbox.data.washTypes) {
    const shine = sandbox.data.washTypes.find(({ name }) => name === 'Shine');
    if (washType.name === service && shine) washType.locationWashTypes = shine.locationWashTypes;
  }
  await start({ isRemoteWash, service });
  sandbox.failNext(call, 500);
  await press('Checkout');
  await press(/^Pay \$/);
  await closeMessage('Something went wrong. Please contact support.');
  await press('Get Your Wash');
  await waitFor(() => expect(getRoute()[0]).toBe('WashWizard'));
  const [, { state }] = getRoute() as [string, { state: { routes: { params: object }[] } }];
  screen.unmount();

  render(<NextScreen />, { wrapper: inCustomerApp('new', { params: state.routes[0]?.params }) });
  expect(await screen.findByText('Services: Interior Refresh')).toBeOnTheScreen();
  if (!isRemoteWash) return;
  screen.unmount();
  render(<WashScreen />, { wrapper: inCustomerApp('new') });
  expect(await screen.findByRole('button', { name: 'Interior Refresh, 1 Wash Available' })).toBeOnTheScreen();
});

test.each([
  ['a wash is there', false, 'validate-and-redeem'],
  ['a wash for later is in the wallet', true, 'validate-remote-wash-payment'],
])(
  'when its payment was closed before it came, %s at the next visit to the wash tab',
  async (_, isRemoteWash, call) => {
    await start({ isRemoteWash });
    sandbox.failNext(call, 500);
    await press('Checkout');
    await press('Pay $14.00');
    await screen.findByText('Something went wrong. Please contact support.');
    screen.unmount();

    for (const _ of ['first visit', 'next visit']) {
      render(<WashScreen />, { wrapper: inCustomerApp('new') });
      if (isRemoteWash) await screen.findByRole('button', { name: 'Shine, 1 Wash Available' });
      else await expectWash('GeneratedCode');
      screen.unmount();
    }
    expect(sandbox.charges).toHaveLength(1);
    expect(sandbox.requests.filter(({ path }) => path.endsWith(call))).toHaveLength(2);
  },
);

test('whoever has paid where no codes are left reads that the wash is theirs, and gets it once there are new ones', async () => {
  await start();
  const { codesLeft } = sandbox.data;
  sandbox.data.codesLeft = {};
  const release = sandbox.holdNext('validate-and-redeem');
  await press('Checkout');
  await press('Pay $14.00');
  await screen.findByText('Your payment went through');
  release();
  await waitFor(() => expect(getRoute()).toMatchObject(['WashWizard', { screen: 'GeneratedCode' }]));
  const [, { params }] = getRoute() as [string, { params: object }];
  screen.unmount();
  render(<WashWizardCodeScreen />, { wrapper: inCustomerApp('new', { params }) });
  expect(await screen.findByText(/The wash is paid/)).toBeVisible();
  screen.unmount();

  sandbox.data.codesLeft = codesLeft;
  render(<WashScreen />, { wrapper: inCustomerApp('new') });
  await expectWash('GeneratedCode');
});

test('a wash that waits elsewhere is passed up with the payment of another one, and not before', async () => {
  await payForWash();
  const isPassedUp = async () => (await unclaimedPurchases.list())[0]?.isPassedUp === true;
  await start();
  await press('Checkout');
  await press('Cancel');
  expect(await isPassedUp()).toBe(false);
  await press('Checkout');
  await press('Pay $14.00');
  await waitFor(async () => expect(await isPassedUp()).toBe(true));
});

test('who closes the payment can come back to it; a card that is declined leads back to the wash tab', async () => {
  await start();
  await press('Checkout');
  await press('Cancel');
  expect(getRoute()[0]).toBe('Here');
  await press('Checkout');
  await press('Use a card that is declined');
  expect(await screen.findByText('The payment has failed')).toBeOnTheScreen();
  expect(getRoute()).toEqual(['Root', { screen: 'Wash' }]);
  expect(countPurchases()).toBe(0);
});

test.each([
  ['unpaid leads back to the choice of a wash', 'draft', 'deleted'],
  ['and was paid meanwhile leads to the wash, also after it is closed', 'paid', 'paid'],
])('a checkout that was left open overnight %s', async (_, status, statusAfterwards) => {
  await start();
  const invoice = sandbox.data.checkouts.at(-1)?.invoice;
  if (invoice) invoice.status = status as typeof invoice.status;
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * 60 * 60 * 1000);
  await setAppState('active');
  if (status === 'paid') {
    await screen.findByRole('button', { name: 'Get Your Wash' });
    expect(screen.getByText('Your payment went through')).toBeOnTheScreen();
    await waitFor(async () => expect(await unclaimedPurchases.list()).toMatchObject([{ invoiceId: invoice?.id }]));
  } else {
    await screen.findByText(/This checkout was open for so long/);
    expect(getRoute()).toEqual(['Root', { screen: 'Wash' }]);
  }
  now.mockRestore();
  screen.unmount();
  await waitFor(() => expect(invoice?.status).toBe(statusAfterwards));
});

test('whoever loses the connection before they can pay stays there, and pays at the next press', async () => {
  await start();
  sandbox.loseNext('payment-intent-payment-sheet');
  await press('Checkout');
  await closeMessage('We could not reach our server. Please check your connection and try again.');
  expect(getRoute()[0]).toBe('Here');
  await press('Checkout');
  await press('Pay $14.00');
  await waitFor(() => expect(sandbox.charges).toMatchObject([{ amount: 1400 }]));
});

describe('the code of a deal', () => {
  test('counts before anybody can pay, also when the server is late', async () => {
    const release = sandbox.holdNext('validate-pay-per-wash');
    sandbox.finishLate('apply-promo-code-to-invoice');
    await start({ promoCode: 'HALF' });
    await waitFor(() => expect(callsTo('validate-pay-per-wash')).toHaveLength(1));
    expect(screen.getByRole('button', { name: 'Checkout' })).toBeDisabled();

    await act(async () => release());
    await screen.findAllByText('($7.00)');
    await press('Checkout');
    await press('Pay $7.00');
    await waitFor(() => expect(sandbox.charges).toMatchObject([{ amount: 700 }]));
  });

  test.each<[string, () => Promise<unknown>]>([
    ['goes with the wash that it has paid for', () => press('Checkout').then(() => press('Pay $7.00'))],
    ['stays away once it is removed', async () => fireEvent.press(screen.getByLabelText('Remove 50% off'))],
  ])('%s', async (_, end) => {
    await start({ promoCode: 'HALF' });
    await screen.findAllByText('($7.00)');
    expect(linkedCode).toBe('HALF');
    await end();
    await waitFor(() => expect(linkedCode).toBeUndefined());
  });

  const typeCode = async () => {
    await press('Apply Promotion');
    await press('Add Promo Code');
    fireEvent.changeText(await screen.findByLabelText(/Enter Promo Code/), 'HALF');
    await press('Apply Code');
    await screen.findAllByText('($7.00)');
  };

  test.each([
    ['', async () => {}, 'Pay $14.00'],
    [', also once another one is typed for that', typeCode, 'Pay $7.00'],
  ])('waits for another wash where it is not good for this one%s', async (_, prepare, pay) => {
    await start({ promoCode: 'MIRROR4' });
    await prepare();
    await press('Checkout');
    await press(pay);
    await screen.findByText('Your payment went through');
    expect(linkedCode).toBe('MIRROR4');
  });

  test('is told to whoever has to apply it by hand, and kept for the next wash', async () => {
    sandbox.failAlways('validate-pay-per-wash', 500);
    await start({ promoCode: 'HALF' });
    await closeMessage('We could not apply your promo code HALF. Please apply it again before you pay.');
    expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
    expect(linkedCode).toBe('HALF');
  });

  test('is judged for the site of the wash, wherever the customer is', async () => {
    await start({ promoCode: 'HALF', isRemoteWash: true });
    await screen.findAllByText('($7.00)');
    const [order] = callsTo('initiate-checkout').map(({ body }) => body as { locationExtId: string });
    expect(callsTo('validate-pay-per-wash')).toMatchObject([{ body: { locationId: order?.locationExtId } }]);
  });
});

const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));
