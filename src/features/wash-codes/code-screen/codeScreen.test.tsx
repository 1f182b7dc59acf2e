import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { inCustomerApp } from '@test/inCustomerApp';
import { FITCHBURG, HILLDALE, MONONA, placePhone } from '@test/phoneLocation';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { EIntegrationKeys, EMobileUserActivityStatusId } from '@/common';
import { ImpersonationModeContextProvider, navigationRef, useImpersonationModeContext } from '@/core';
import { screenBrightness } from '@/sdk/screen-brightness';
import { CodeScreenContentRouter } from './CodeScreenContentRouter';
import { CodeScreenProvider } from './CodeScreenProvider';
import { ScannedCodeCodeScreenGlobal } from './ScannedCodeCodeScreenGlobal';

jest.mock('@/sdk/screen-brightness', () => ({
  screenBrightness: { get: jest.fn(async () => 0.4), set: jest.fn(async () => {}), release: jest.fn(async () => {}) },
}));

const user = userEvent.setup();

const VERONA = { latitude: 43.0338, longitude: -89.4652 };

const SITES = {
  'site-2': MONONA,
  'site-3': HILLDALE,
  'site-4': FITCHBURG,
  // Sells a bonus.
  'site-6': VERONA,
};
const SHINE = 2;
const VACUUM = 5;

const app = {
  onWashCompleted: jest.fn(async () => {}),
  onWashNavModalClosed: jest.fn(),
  goToReverseScanScreen: jest.fn(),
  initiateCheckout: jest.fn(async () => {}),
};

const CODE_SCREEN = {
  addOns: [],
  tipAmount: 0,
  fromScannedCode: false,
  onWashComplete: () => {},
  initiateCheckoutAndNavigate: app.initiateCheckout,
  initiatingCheckout: false,
  loading: false,
  hasFreeBonusWash: false,
};

interface Setup {
  at?: keyof typeof SITES;
  washTypeId?: number;
  as?: string;
  actingFor?: string;
  isGuest?: boolean;
  params?: object;
}

/** Shows the code of a wash just bought. */
async function show({ at = 'site-2', washTypeId = SHINE, as = 'member', actingFor, isGuest, params }: Setup = {}) {
  placePhone(SITES[at]);
  const userId = actingFor ?? `user-${as}`;
  const activity = issueCode(sandbox.data, { userId, locationId: at, washTypeId, tip: 300 }) as SandboxActivity;
  const { code, addOns, tip_amount: tipAmount, external_id__c: userActivityId } = activity;

  const codeScreen = (
    <ScannedCodeCodeScreenGlobal
      {...app}
      popupLoading={false}
      initiatingCheckout={false}
      currentMobileUser={sandbox.data.users.find(({ external_id__c }) => external_id__c === userId)}
      hasFreeBonusWash
    />
  );
  render(isGuest ? <ForGuest>{codeScreen}</ForGuest> : codeScreen, {
    wrapper: inCustomerApp(as, { actingFor, params: { code, addOns, tipAmount, userActivityId, ...params } }),
  });
  await screen.findByTestId(/GeneratedCodeScreen_ScrollView|NoCodeAvailable_View_Ancestor/);
  return activity;
}

function ForGuest({ children }: { children: React.ReactElement }) {
  const mode = useImpersonationModeContext();
  return (
    <ImpersonationModeContextProvider value={{ ...mode, impersonationMode: 'Guest' }}>
      {children}
    </ImpersonationModeContextProvider>
  );
}

test('a code shows what was bought, and the wash is completed once', async () => {
  const { code } = await show();
  expect(await screen.findByLabelText('Bar code')).toBeVisible();
  expect(screen.getByText('Shine')).toBeVisible();
  expect(screen.getByText('Tip: $3.00')).toBeVisible();

  let end = () => {};
  app.onWashCompleted.mockReturnValueOnce(new Promise<void>(resolve => (end = resolve)));
  await user.press(screen.getByText('WASH COMPLETED'));
  await user.press(screen.getByText('WASH COMPLETED'));
  expect(app.onWashCompleted.mock.calls).toEqual([[code.external_id__c, false]]);
  await act(async () => end());
});

test('where the gate has the code, the server is not told again that the wash is done', async () => {
  const { code } = await show({ at: 'site-3' });
  await user.press(screen.getByText('WASH COMPLETED'));
  expect(app.onWashCompleted).toHaveBeenCalledWith(code.external_id__c, true);
});

test('the screen is at its brightest while a reader has to see it, and the back key leads nowhere', async () => {
  const lock = jest.spyOn(BackHandler, 'addEventListener');
  await show();
  await waitFor(() => expect(screenBrightness.set).toHaveBeenLastCalledWith(1));
  const isLocked = () =>
    lock.mock.calls.some(([, onBack]) => onBack({ type: 'hardwareBackPress', timeStamp: 0 }) === true);
  expect(isLocked()).toBe(true);

  act(() => navigationRef.navigate('GarageRoot' as never));
  await waitFor(() => expect(screenBrightness.set).toHaveBeenLastCalledWith(0.4));
  expect(screenBrightness.release).toHaveBeenCalled();
});

test('a phone that was locked in the queue is at its brightest again', async () => {
  await show();
  await waitFor(() => expect(screenBrightness.set).toHaveBeenLastCalledWith(1));
  await setAppState('background');
  expect(screenBrightness.set).toHaveBeenLastCalledWith(0.4);
  await setAppState('active');
  expect(screenBrightness.set).toHaveBeenLastCalledWith(1);
});

test('a code to be typed leaves the brightness alone', async () => {
  await show({ at: 'site-4' });
  expect(screen.getByText('Enter the following code:')).toBeVisible();
  expect(screenBrightness.set).not.toHaveBeenCalled();
});

test('the next vacuum code is asked for, and the one before has ended', async () => {
  const activity = await show({ washTypeId: VACUUM });
  expect(screen.getByText('Finish Vacuuming')).toBeVisible();
  await user.press(screen.getByText('Request another Vacuum Code'));
  expect(app.initiateCheckout).toHaveBeenCalledWith(
    expect.objectContaining({ locationExtId: 'site-2', washType: expect.objectContaining({ name: 'Vacuum' }) }),
  );
  await waitFor(() => expect(activity.status_id).toBe(EMobileUserActivityStatusId.Finished));
});

test.each([
  ['where the site can not tell, only after the customer has said that the code is used', EIntegrationKeys.DRB],
  ['at once where the site knows what was washed', EIntegrationKeys.ZUD],
])('a bonus takes the place of a code %s', async (_, key) => {
  for (const integration of sandbox.data.integrations) integration.key = key;
  const { code } = await show({ at: 'site-6' });
  await pressText('Bonus Self-Serve');
  if (key === EIntegrationKeys.DRB) {
    await pressText('Not Yet');
    expect(app.initiateCheckout).not.toHaveBeenCalled();
    await pressText('Bonus Self-Serve');
    await pressText('Yes');
  }
  await waitFor(() => expect(app.initiateCheckout).toHaveBeenCalledTimes(1));
  const { status_id } = sandbox.data.activities.find(activity => activity.code === code) ?? {};
  expect(status_id).toBe(EMobileUserActivityStatusId[key === EIntegrationKeys.DRB ? 'Finished' : 'Paid']);
});

test('a site without codes says so, and can be left', async () => {
  await show({ params: { code: false } });
  expect(screen.getByText('Whoops! There are no codes available!')).toBeVisible();
  await user.press(screen.getByText('Close'));
  expect(app.onWashNavModalClosed).toHaveBeenCalled();
});

test('a wash is only given up by someone who means it', async () => {
  const onDiscardWash = jest.fn();
  const activity = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId: SHINE });
  render(
    <CodeScreenProvider {...CODE_SCREEN} code={(activity as SandboxActivity).code} onDiscardWash={onDiscardWash}>
      <CodeScreenContentRouter goToReverseScanScreen={app.goToReverseScanScreen} />
    </CodeScreenProvider>,
    { wrapper: inCustomerApp('member') },
  );

  await pressText('Discard Wash');
  await pressText('Cancel');
  expect(onDiscardWash).not.toHaveBeenCalled();

  await user.press(screen.getByText('Discard Wash'));
  await user.press(screen.getAllByText('Discard Wash').at(-1) as never);
  expect(onDiscardWash).toHaveBeenCalledTimes(1);
});

describe('at the lane', () => {
  test('a customer gets the code as a text by itself, once, and again when the attendant says so', async () => {
    sandbox.data.attendantMode.configuration.auto_send_wash_code = true;
    const { code } = await show({ as: 'attendant', actingFor: 'user-member' });
    await pressText('Send wash code again');
    const text = { phoneNumber: '+16085550122', codeExternalId: code.external_id__c };
    await waitFor(() => expect(sandbox.data.reports.texts).toEqual([text, text]));
  });

  test('the next customer gets their code on their own phone', async () => {
    sandbox.data.attendantMode.configuration.auto_send_wash_code = true;
    const getScreen = (userId: string) => {
      const activity = issueCode(sandbox.data, { userId, locationId: 'site-2', washTypeId: SHINE });
      return (
        <CodeScreenProvider
          {...CODE_SCREEN}
          code={(activity as SandboxActivity).code}
          currentUser={sandbox.data.users.find(({ external_id__c }) => external_id__c === userId)}
        >
          {null}
        </CodeScreenProvider>
      );
    };
    const { rerender } = render(getScreen('user-member'), {
      wrapper: inCustomerApp('attendant', { actingFor: 'user-member' }),
    });
    await waitFor(() => expect(sandbox.data.reports.texts).toHaveLength(1));
    rerender(getScreen('user-new'));
    await waitFor(() => expect(sandbox.data.reports.texts).toHaveLength(2));
    const phones = (sandbox.data.reports.texts as { phoneNumber: string }[]).map(({ phoneNumber }) => phoneNumber);
    expect(new Set(phones).size).toBe(2);
  });

  test('a text that may have arrived is not said to have failed', async () => {
    await show({ as: 'attendant', actingFor: 'user-guest', isGuest: true });
    sandbox.loseNext('send-wash-code-message', 504);
    await user.press(screen.getByText('Text wash code'));
    await user.type(await screen.findByLabelText(/Phone Number/), '6085550177');
    await user.press(screen.getByText('Text Wash Code'));
    await screen.findByText(/see whether it arrives/);
    expect(screen.queryByText(/invalid/)).toBeNull();
  });

  test('a guest gets code and receipt on the phone that they name, which is noted with their wash', async () => {
    const invoice = { hosted_invoice_url: 'https://dunbrisk.test/receipt' };
    const { code } = await show({ as: 'attendant', actingFor: 'user-guest', isGuest: true, params: { invoice } });

    await user.press(screen.getByText('Text wash code'));
    await user.type(await screen.findByLabelText(/Phone Number/), '6085550177');
    await user.press(screen.getByText('Text Wash Code'));
    expect(await screen.findByText('Text wash code again')).toBeVisible();

    await user.press(screen.getByText('Text Receipt'));
    expect(await screen.findByDisplayValue('608-555-0177')).toBeVisible();
    await user.press(screen.getAllByText('Text Receipt').at(-1) as never);
    expect(await screen.findByText('Text receipt again')).toBeVisible();

    expect(sandbox.data.reports.texts).toEqual([
      { phoneNumber: '+16085550177', codeExternalId: code.external_id__c },
      { phoneNumber: '+16085550177', message: expect.stringContaining('https://dunbrisk.test/receipt') },
    ]);
    expect(sandbox.data.guestPhones).toEqual({ 'activity-1': '6085550177' });
  });
});
