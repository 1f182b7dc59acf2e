import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { HILLDALE, ON_THE_ROAD, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { EIntegrationKeys, EMobileUserActivityStatusId, EPopupTrigger, EPopupType } from '@/common';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { CloseCodeIcon } from '@/customer/wash-wizard/headers/CloseCodeIcon';
import { CloseVOvevIcon } from '@/customer/wash-wizard/headers/CloseVOvevIcon';
import { EdgeVacuumClose } from '@/customer/wash-wizard/headers/EdgeVacuumClose';
import { WashWizardNavigator } from '@/customer/wash-wizard/WashWizardNavigator';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { WashWizardCodeScreen } from './WashWizardCodeScreen';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

const user = userEvent.setup();

const { Finished, Paid, Void } = EMobileUserActivityStatusId;
const SHINE = 2;
const VACUUM = 5;
const WASH_TAB = ['Root', { screen: 'Wash', params: { screen: 'Initial', initial: true } }];

interface Wash {
  /** Whether the site tells the platform by itself which codes were used. */
  ownPointOfSale?: boolean;
  storedWashId?: number;
  isMemberWash?: boolean;
  /** Of what was paid beside it. */
  invoiceId?: string;
  washTypeId?: number;
  /** The customer is at "site-2". */
  locationId?: string;
  actingFor?: string;
}

/** The screen of a code that was just issued, and the icon in its header. */
async function show({ ownPointOfSale = false, actingFor, ...more }: Wash = {}) {
  const wash = { userId: 'user-member', locationId: 'site-2', washTypeId: SHINE, isMemberWash: false, ...more };
  const site = sandbox.data.sites.find(({ external_id__c }) => external_id__c === wash.locationId);
  const pointOfSale = sandbox.data.integrations.find(({ key }) => key === EIntegrationKeys.DRB);
  if (site && !ownPointOfSale) site.pos_integration_id = pointOfSale?.id;
  const activity = issueCode(sandbox.data, wash) as SandboxActivity;
  const { locationId: siteId, isMemberWash, storedWashId } = wash;
  const params = { code: activity.code, siteId, addOns: [], tipAmount: 0, isMemberWash, storedWashId };

  const screens = (
    <>
      <CloseCodeIcon {...params} />
      <WashWizardCodeScreen />
    </>
  );
  render(screens, { wrapper: inCustomerApp(actingFor ? 'attendant' : 'member', { params, actingFor }) });
  await screen.findByText(/WASH COMPLETED|Finish Vacuuming/);
  return activity;
}

/** Presses what stands in the modal that lies over the screen. */
const pressTopmost = async (name: string) => {
  const button = screen.getAllByRole('button', { name }).at(-1);
  if (button) await user.press(button);
};
const isBack = () => waitFor(() => expect(getRoute()).toEqual(WASH_TAB));

test.each([
  ['wash is told the server', { ownPointOfSale: false }, Finished],
  ['wash is known to the site itself', { ownPointOfSale: true }, Paid],
  ['vacuum is told the server, since no site knows of it', { ownPointOfSale: true, washTypeId: VACUUM }, Finished],
])('a completed %s, and the customer thanked', async (_, wash, status) => {
  const activity = await show(wash);
  await press(/WASH COMPLETED|Finish Vacuuming/);
  expect(await screen.findByText(/Thank you for washing with Dunbrisk/)).toBeOnTheScreen();
  expect(activity.status_id).toBe(status);
  await pressTopmost('Close');
  await isBack();
});

describe('a code that is closed', () => {
  const elsewhere = { ownPointOfSale: false };
  const ours = { ownPointOfSale: true };

  test.each<[string, Wash]>([
    ['a wash', elsewhere],
    ['a wash from the wallet', { ...elsewhere, storedWashId: 7 }],
    ['the same, closed at a site of the platform', { ...elsewhere, storedWashId: 7, locationId: 'site-1' }],
    ['a vacuum, also at a site of the platform', { ...ours, washTypeId: VACUUM }],
  ])('counts as used only where the customer says so, if the site can not tell: %s', async (_, wash) => {
    const activity = await show(wash);
    await press('Close');
    await press('Cancel');
    await press('Close');
    await press('Save for Later');
    await isBack();
    expect(activity.status_id).toBe(Paid);
    expect(screen.queryByText(/Thank you for washing/)).toBeNull();

    screen.unmount();
    const used = await show(wash);
    await press('Close');
    await press('Yes');
    expect(await screen.findByText(/Thank you for washing/)).toBeOnTheScreen();
    expect(used.status_id).toBe(Finished);
  });

  test('is left without thanks where the site tells by itself what was washed', async () => {
    const activity = await show(ours);
    await press('Close');
    await isBack();
    expect(activity.status_id).toBe(Paid);
    expect(screen.queryByText(/Thank you for washing|Have you used/)).toBeNull();
  });

  test('is thanked for once a gate has taken it, wherever the customer is by then', async () => {
    placePhone(HILLDALE);
    const activity = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-3', washTypeId: SHINE });
    const params = { screen: 'VOvevScanQRCode', params: { code: activity?.code, siteId: 'site-3' } };
    render(<WashWizardNavigator />, { wrapper: inCustomerApp('member', { params }) });
    await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
    act(() => camerasForTests.scanner?.onReady());
    await act(async () => camerasForTests.scanner?.onScan('https://gate.test?sitecode=DB003&gate=1'));
    await screen.findByText('WASH COMPLETED');
    placePhone(ON_THE_ROAD);
    expect(await screen.findByText(/The gate has your code/)).toBeOnTheScreen();
    await press('Close');
    expect(await screen.findByText(/Thank you for washing/)).toBeOnTheScreen();
  });
});

test.each([
  ['gate', CloseVOvevIcon],
  ['vacuum', EdgeVacuumClose],
])('who leaves before a %s has opened reads what that means', async (_, CloseIcon) => {
  const activity = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId: SHINE });
  render(<CloseIcon code={activity?.code ?? false} />, { wrapper: inCustomerApp('member') });
  await press('Close');
  expect(await screen.findByText(/then counts as used, even if/)).toBeOnTheScreen();
  expect(activity?.status_id).toBe(Paid);
});

test('a popup takes the place of the thanks', async () => {
  sandbox.data.popups.push({
    trigger: EPopupTrigger.CarWashComplete,
    popup: { external_id__c: 'half', popup_type__c: EPopupType.Url, description__c: 'The next one for half' },
  });
  await show();
  await press('WASH COMPLETED');
  expect(await screen.findByText('The next one for half')).toBeOnTheScreen();
  expect(screen.queryByText(/Thank you for washing/)).toBeNull();
});

test('a failed look for popups keeps nobody', async () => {
  await show();
  sandbox.failNext('get-popup', 500);
  await press('WASH COMPLETED');
  await isBack();
});

test('staff who act for a customer go on at once', async () => {
  await show({ actingFor: 'user-member' });
  await press('WASH COMPLETED');
  await isBack();
});

test.each(['WASH COMPLETED', 'Close'])(
  '"%s" gives a wash back to the wallet that the site did not take',
  async button => {
    const activity = await show({ ownPointOfSale: true, storedWashId: 7 });
    await press(button);
    await isBack();
    await waitFor(() => expect(activity.status_id).toBe(Void));
    expect(screen.queryByText(/Thank you for washing/)).toBeNull();
  },
);

test.each([
  ['goes on when there was no code for it', false, 'still on trial'],
  ['ends with the code of a car wash', true, 'no longer on trial'],
])('a free trial %s', async (_, hasCode, state) => {
  sandbox.data.offersTrial = true;
  const activity = issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-2', washTypeId: 2 });
  const params = { code: hasCode && activity?.code, addOns: [], tipAmount: 0, isMemberWash: false };
  render(<Trial />, { wrapper: inCustomerApp('new', { params }) });
  await pressText('still on trial');
  expect(await screen.findByText(hasCode ? 'WASH COMPLETED' : /no codes available/)).toBeOnTheScreen();
  expect(screen.getByText(state)).toBeOnTheScreen();
});

/** A press on the state shows the code. */
function Trial() {
  const { billingStatus } = useMemberContext();
  const { mergeWashSelections, washData } = useGetWashContext();
  const [isChosen, setIsChosen] = useState(false);
  const choose = () => {
    mergeWashSelections({ washType: washData?.find(({ name }) => name === 'Shine') });
    setIsChosen(true);
  };
  return (
    <>
      <Text onPress={choose}>{billingStatus === EBillingStatus.Trial ? 'still on trial' : 'no longer on trial'}</Text>
      {isChosen && <WashWizardCodeScreen />}
    </>
  );
}

test('nobody discards what they have paid for beside the wash of their membership', async () => {
  await show({ isMemberWash: true, invoiceId: 'in_1' });
  expect(screen.queryByText('Discard Wash')).toBeNull();
});

test('a wash of the membership can be discarded, and counts as free again', async () => {
  const activity = await show({ isMemberWash: true });
  await press('Discard Wash');
  await pressTopmost('Discard Wash');
  await isBack();
  expect(activity.status_id).toBe(Void);
});
