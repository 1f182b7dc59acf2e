import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { SelectWashScreenRouter } from './SelectWashScreenRouter';

const open = (serving: string, vehicleId: number) =>
  render(<SelectWashScreenRouter />, { wrapper: inAttendantApp('attendant', { serving, vehicleId }) });

const expectScreen = (name: string) =>
  waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: name }]));

test.each([
  ['who can join is offered a membership', 'user-new', 101, false, 'UpgradeToMembership'],
  ['whom the operator bars from memberships is not', 'user-new', 101, true, 'SelectAddOns'],
  ['who only shares the garage is not either', 'user-milo', 304, false, 'SelectAddOns'],
])('of those who choose a wash, %s', async (_, userId, vehicleId, blocked, next) => {
  Object.assign(sandbox.data.users.find(({ external_id__c }) => external_id__c === userId) ?? {}, { blocked });
  open(userId, vehicleId);
  await press(/^Shine,/);
  await expectScreen(next);
});

test('a membership is offered also where its plans come later than the choice of the wash', async () => {
  const release = sandbox.holdNext('washTypePlanUpsellMappings');
  open('user-new', 101);
  await press(/^Shine,/);
  expect(await screen.findByText('Looking for plans')).toBeOnTheScreen();
  expect(getRoute()[0]).toBe('Here');
  await act(async () => release());
  await expectScreen('UpgradeToMembership');
});
