import { issueCode, type SandboxActivity } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { EIntegrationKeys, EMobileUserActivityStatusId, EPopupTrigger, EPopupType } from '@/common';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { CloseCodeIcon } from '@/customer/wash-wizard/headers/CloseCodeIcon';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { WashWizardCodeScreen } from './WashWizardCodeScreen';

const user = userEvent.setup();

const { Finished, Paid, Void } = EMobileUserActivityStatusId;
const WASH_TAB = ['Root', { screen: 'Wash', params: { screen: 'Initial', initial: true } }];

interface Wash {
  /** Whether the site tells the platform by itself which codes were used. */
  ownPointOfSale?: boolean;
  storedWashId?: number;
  isMemberWash?: boolean;
  actingFor?: string;
}

/** The screen of a code that was just issued, and the icon in its header. */
async function show({ ownPointOfSale = false, storedWashId, isMemberWash = false, actingFor }: Wash = {}) {
  if (!ownPointOfSale) {
    for (const integration of sandbox.data.integrations) {
      if (integration.key === EIntegrationKeys.ZUD) integration.key = EIntegrationKeys.DRB;
    }
  }
  const wash = { userId: 'user-member', locationId: 'site-2', washTypeId: 2, storedWashId, isMemberWash };
  const activity = issueCode(sandbox.data, wash) as SandboxActivity;
  const params = { code: activity.code, addOns: [], tipAmount: 0, isMemberWash, storedWashId };

  const screens = (
    <>
      <CloseCodeIcon {...params} />
      <WashWizardCodeScreen />
    </>
  );
  render(screens, { wrapper: inCustomerApp(actingFor ? 'attendant' : 'member', { params, actingFor }) });
  await screen.findByText('WASH COMPLETED');
  return activity;
}

/** Presses what stands in the modal that lies over the screen. */
const pressTopmost = async (name: string) => {
  const button = screen.getAllByRole('button', { name }).at(-1);
  if (button) await user.press(button);
};
const isBack = () => waitFor(() => expect(getRoute()).toEqual(WASH_TAB));

test.each([
  ['told the server', false, Finished],
  ['known to the site itself', true, Paid],
])('a completed wash is %s, and the customer thanked', async (_, ownPointOfSale, status) => {
  const activity = await show({ ownPointOfSale });
  await press('WASH COMPLETED');
  expect(await screen.findByText(/Thank you for washing with Dunbrisk/)).toBeOnTheScreen();
  expect(activity.status_id).toBe(status);
  await pressTopmost('Close');
  await isBack();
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

test('a wash of the membership can be discarded, and counts as free again', async () => {
  const activity = await show({ isMemberWash: true });
  await press('Discard Wash');
  await pressTopmost('Discard Wash');
  await isBack();
  expect(activity.status_id).toBe(Void);
});
