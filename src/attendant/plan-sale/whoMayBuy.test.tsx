import { chargeAsWhole } from '@sandbox/data/accounts';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AttendantWizardPlanSignupCreateCustomerScreen } from '@/attendant/new-customer/AttendantWizardPlanSignupCreateCustomerScreen';
import { EAccountApproach, EAccountType } from '@/common';
import { AttendantWizardPlanCheckoutScreen } from './AttendantWizardPlanCheckoutScreen';
import { AttendantWizardPlanSignupManageVehicleScreen } from './AttendantWizardPlanSignupManageVehicleScreen';
import { AttendantWizardSelectPlanScreen } from './AttendantWizardSelectPlanScreen';

const open = (Screen: ComponentType, options: Parameters<typeof inAttendantApp>[1]) =>
  render(<Screen />, { wrapper: inAttendantApp('attendant', options) });

function block(userId: string) {
  for (const user of sandbox.data.users) if (user.external_id__c === userId) user.blocked = true;
}

test.each([
  ['their choice', AttendantWizardSelectPlanScreen],
  ['who they are', AttendantWizardPlanSignupCreateCustomerScreen],
  ['their car', AttendantWizardPlanSignupManageVehicleScreen],
  ['the checkout', AttendantWizardPlanCheckoutScreen],
])('whom the operator bars from memberships gets none, also where the sale has come to %s', async (_, Screen) => {
  block('user-new');
  open(Screen, { serving: 'user-new', vehicleId: 101 });
  expect(await screen.findByText(/not allowed to purchase a membership/)).toBeOnTheScreen();
});

test('a visitor who is barred gets no membership as a guest either', async () => {
  block('user-guest');
  const { id: sessionId } = sandbox.lane.arrive('guest');
  open(AttendantWizardSelectPlanScreen, { serving: 'user-guest', sessionId });
  expect(await screen.findByText(/not allowed to purchase a membership/)).toBeOnTheScreen();
});

test('an account with one plan for a single car is told so at the start', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  if (account) account.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
  open(AttendantWizardSelectPlanScreen, { serving: 'user-new', vehicleId: 101 });
  expect(await screen.findByText(/can neither join nor change a plan in the app/)).toBeOnTheScreen();
});

test.each([
  ['all its cars', EAccountApproach.ChargePerWash],
  ['the car at the lane', EAccountApproach.ChargePerVehicleMulti],
])('what was arranged with a fleet for %s is not replaced by a plan', async (_, approach) => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('No such account.');
  if (approach !== EAccountApproach.ChargePerVehicleMulti) chargeAsWhole(account, approach);
  account.account_type__c = EAccountType.FleetPayPerWash;
  open(AttendantWizardSelectPlanScreen, { serving: 'user-member', vehicleId: 201 });
  expect(await screen.findByText(/fleet has a plan of its own/)).toBeOnTheScreen();
});

test('no plan is sold into a garage that is only shared with the customer, but into their own', async () => {
  open(AttendantWizardSelectPlanScreen, { serving: { userId: 'user-family', accountId: 'account-8' } });
  await screen.findByText(/only shared with the customer/);
  expect(screen.queryByRole('button', { name: 'Bright Select Plan' })).toBeNull();
  await press('Choose Another Account');
  expect(screen.queryByText("Gus's Garage")).toBeNull();
  await pressText('Cabin');
  expect(await screen.findByRole('button', { name: 'Bright Select Plan' })).toBeOnTheScreen();
});
