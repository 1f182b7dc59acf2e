import { StackActions } from '@react-navigation/native';
import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { EMobileUserActivityStatusId } from '@/common';
import { navigationRef } from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { VOvevScanQRCodeScreen } from './gates/VOvevScanQRCodeScreen';
import { KioskCodeScannerGlobal } from './reverse-scan/KioskCodeScannerGlobal';
import { EdgeDeviceVacuumScanCodeScreenGlobal } from './vacuums/EdgeDeviceVacuumScanCodeScreenGlobal';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

const user = userEvent.setup();

const KEY = {} as never;
const { Finished, Paid } = EMobileUserActivityStatusId;

function issue(locationId: string, washTypeId = 2) {
  return issueCode(sandbox.data, { userId: 'user-member', locationId, washTypeId }) as SandboxActivity;
}

/** Holds a code before the camera, once that is ready. */
async function scan(text: string) {
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  act(() => camerasForTests.scanner?.onReady());
  await act(async () => camerasForTests.scanner?.onScan(text));
}

const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

/** The one that the wash tab would show again. */
const UnusedCode = () => <Text>{useUserActivity().incompleteActivity?.external_id__c ?? 'No unused code'}</Text>;

describe('a kiosk', () => {
  const leave = jest.fn();

  function open() {
    const activity = issue('site-2');
    render(
      <>
        <KioskCodeScannerGlobal code={activity.code} handleGoBack={() => {}} handleNavOnClose={leave} />
        <UnusedCode />
      </>,
      { wrapper: inCustomerApp('member') },
    );
    return activity;
  }

  test('takes the code of whoever scans its own', async () => {
    const activity = open();
    await screen.findByText(activity.code.external_id__c);
    await scan('https://kiosk.test/hello?kioskId=21&v=2');
    expect(await screen.findByText('Thank you for washing with Dunbrisk. See you soon!')).toBeVisible();
    expect(activity.status_id).toBe(Finished);
    expect(screen.getByText('No unused code')).toBeOnTheScreen();
    expect(camerasForTests.scanner).toBeUndefined();

    await user.press(screen.getByLabelText('Close'));
    expect(leave).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['another site', 'https://kiosk.test?kioskId=11', 'Your code is for another kiosk.'],
    ['no kiosk at all', 'https://kiosk.test?gate=2', 'Invalid code'],
    ['a kiosk without a number', 'https://kiosk.test?kioskId=main', 'Invalid code'],
  ])('of %s is refused in words, and the next can be scanned', async (_, text, words) => {
    const activity = open();
    await scan(text);
    expect(await screen.findByText(words)).toBeOnTheScreen();
    expect(activity.status_id).toBe(Paid);
    expect(callsTo('send-wash-code-for-reverse-scan')).toHaveLength(words === 'Invalid code' ? 0 : 1);

    await user.press(screen.getByLabelText('Close'));
    await scan('https://kiosk.test?kioskId=21');
    await waitFor(() => expect(activity.status_id).toBe(Finished));
  });

  test('that fails in a way of its own has the words for all the rest', async () => {
    open();
    sandbox.failNext('send-wash-code-for-reverse-scan', 400, { message: 'WASH_BOOK_ZERO_BALANCE' });
    await scan('https://kiosk.test?kioskId=21');
    expect(await screen.findByText('The kiosk did not take your code. Please try again.')).toBeOnTheScreen();
  });
});

describe('a gate', () => {
  const onComplete = jest.fn();

  function open(more?: object) {
    placePhone(HILLDALE);
    const activity = issue('site-3');
    const params = { code: activity.code, userActivityId: activity.external_id__c, ...more };
    render(<VOvevScanQRCodeScreen onComplete={onComplete} />, { wrapper: inCustomerApp('member', { params }) });
    return activity;
  }

  test.each([
    ['keeps those whose code was just issued from going back to buy another', undefined, 'Here'],
    ['lets those go back who have opened their code in the usage history', { isFromHistory: true }, 'Root'],
  ])('%s', async (_, params, route) => {
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    open(params);
    await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
    // The back key asks the latest listener first, and a screen comes after the navigation around it.
    act(() => navigationRef.dispatch(StackActions.push('GarageRoot')));
    act(() => navigationRef.goBack());
    act(() => void listen.mock.calls.findLast(([event, handle]) => event === 'hardwareBackPress' && handle(KEY)));
    expect(getRoute()[0]).toBe(route);
  });

  test('opens once for whoever scans its code', async () => {
    const activity = open();
    await scan('https://gate.test?sitecode=DB003&gate=1');
    await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
    const { code, external_id__c: userActivityId } = activity;
    expect(onComplete).toHaveBeenCalledWith({ code, addOns: [], userActivityId, tipAmount: 0 });
    expect(activity.status_id).toBe(Finished);
    expect(camerasForTests.scanner).toBeUndefined();
  });

  test.each([
    ['sitecode=DB003', 'This is not the code of a gate.', 0],
    ['sitecode=DB003&gate=north', 'This is not the code of a gate.', 0],
    ['sitecode=DB003&gate=2', 'The gate did not open. Please try again.', 1],
  ])('stays closed for %s', async (parameters, words, calls) => {
    open();
    await scan(`https://gate.test?${parameters}`);
    expect(await screen.findByText(words)).toBeOnTheScreen();
    expect(callsTo('send-to-i-wash-and-complete')).toHaveLength(calls);
    expect(onComplete).not.toHaveBeenCalled();
  });
});

const onVacuumCompleted = jest.fn();

/** As in the apps, the answer to a checkout comes to the same route. */
function Vacuums() {
  const [initiatingCheckout, setInitiatingCheckout] = useState(false);
  return (
    <EdgeDeviceVacuumScanCodeScreenGlobal
      onWashCompleted={onVacuumCompleted}
      popupLoading={false}
      initiatingCheckout={initiatingCheckout}
      initiateCheckout={async () => {
        setInitiatingCheckout(true);
        if (sandbox.data.codesLeft[1]) {
          navigationRef.setParams({ code: issue('site-3', 5).code } as never);
        }
        setInitiatingCheckout(false);
      }}
      goToReverseScanScreen={() => {}}
    />
  );
}

describe('a vacuum', () => {
  function open() {
    placePhone(HILLDALE);
    const activity = issue('site-3', 5);
    render(<Vacuums />, { wrapper: inCustomerApp('member', { params: { code: activity.code } }) });
    return activity;
  }

  /** The site may still be looked up. */
  const startAnother = () =>
    waitFor(async () => {
      const isAsked = () => callsTo('mark-activity-as-complete').length > 0;
      if (!isAsked()) await user.press(screen.getByText('Start Another Vacuum'));
      expect(isAsked()).toBe(true);
    });

  test('starts when its code is scanned, and the next one too', async () => {
    const { code } = open();
    await scan('port=3&edge=south');
    expect(await screen.findByText('Your vacuum is running')).toBeVisible();
    expect(callsTo('send-sealevel-pulse').at(-1)?.body).toEqual({
      codeExternalId: code.external_id__c,
      serialNumber: 'SL-SOUTH',
      voltageKey: '3',
    });

    await startAnother();
    expect(await screen.findByText('Scan Vacuum Code')).toBeVisible();
    await scan('https://vacuum.test?port=1');
    await pressText('I Am Done');
    expect(onVacuumCompleted.mock.calls).toEqual([['code-2', true]]);
  });

  test('goes on when there is no new code', async () => {
    open();
    await scan('port=1&edge=north');
    await screen.findByText('Your vacuum is running');
    sandbox.data.codesLeft[1] = 0;
    await startAnother();
    await waitFor(() => expect(callsTo('mark-activity-as-complete')).toHaveLength(1));
    expect(screen.getByText('Your vacuum is running')).toBeVisible();
  });

  test.each(['https://vacuum.test', 'port=3&edge=north'])('of no site, such as "%s", is an error', async text => {
    open();
    await scan(text);
    expect(await screen.findByText('Invalid QR Code')).toBeOnTheScreen();
    expect(callsTo('send-sealevel-pulse')).toHaveLength(0);
    await user.press(screen.getByLabelText('Close'));
    expect(await screen.findByText('Scan Vacuum Code')).toBeVisible();
  });
});
