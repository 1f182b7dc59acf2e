import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { MONONA, ON_THE_ROAD, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { wait } from '@/core';
import { AttendantMaintenanceModeNavigator } from './AttendantMaintenanceModeNavigator';

async function choose(device: string) {
  render(<AttendantMaintenanceModeNavigator />, { wrapper: inAttendantApp('lead') });
  await pressText(device);
}

test('a kiosk is rebooted after a question, and staff read what became of it', async () => {
  await choose('Tunnel Kiosk');
  await press('Reboot');
  expect(sandbox.data.machineCommands).toEqual([]);
  await press('Confirm');
  await screen.findByText('Reboot sent to device');
  expect(sandbox.data.machineCommands).toEqual(['restart-kiosk Tunnel Kiosk']);

  sandbox.failNext('kiosk-maintenance/reset-bill-recycler', 500);
  await press('Reset Bill Recycler');
  await press('Confirm');
  await screen.findByText('Bill recycler reset failed to be sent to device');
});

const getReasons = () => screen.getByRole('combobox', { name: 'Reason for opening' });

/** For the first reason, unless it is another one. */
async function collectPartly(amount: string, reason = 1) {
  await choose('Change Machine');
  await press('Collect Cash');
  await pressText('Partial');
  fireEvent.changeText(await screen.findByLabelText(/Enter Amount/), amount);
  await waitFor(() => expect(getReasons()).toBeEnabled(), { timeout: 10_000 });
  fireEvent.press(getReasons());
  // The wheel turns past the empty choice.
  turnWheel(reason);
  fireEvent.press(screen.getByText('Done'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
}

test('an amount that is still missing is marked as soon as it is asked for', async () => {
  await choose('Change Machine');
  await press('Collect Cash');
  await pressText('Partial');
  const getColor = () => StyleSheet.flatten(screen.getByText('Enter Amount Below*').props.style).color;
  await act(async () => wait(200));
  const marked = getColor();
  fireEvent.changeText(screen.getByLabelText(/Enter Amount/), '12');
  await waitFor(() => expect(getColor()).not.toBe(marked));
});

test('"1,250" is not taken for $1.25', async () => {
  await collectPartly('1,25');
  const field = screen.getByLabelText(/Enter Amount/);
  fireEvent.changeText(field, `${field.props.value}0`);
  await act(async () => wait(200));
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
});

test('cash that was taken out of a machine is noted once, with its reason', async () => {
  await collectPartly('12,50');
  await press('Save');
  await waitFor(() =>
    expect(sandbox.data.cashWithdrawals).toEqual([
      expect.objectContaining({ amount: '12.50', withdraw_all: false, withdrawn_by_id: 'user-lead' }),
    ]),
  );
});

test('reasons that could not be loaded come later, and what staff write for another one is noted', async () => {
  sandbox.failAlways('query/picklistValue', 500);
  setTimeout(sandbox.recover, 1000);
  await collectPartly('12.50', 3);
  fireEvent.changeText(await screen.findByLabelText('Other Reason'), 'Lost and found');
  await press('Save');
  await waitFor(() =>
    expect(sandbox.data.cashWithdrawals).toEqual([expect.objectContaining({ reason_other: 'Lost and found' })]),
  );
});

test('staff hear that taken cash may have been noted, where the answer was lost', async () => {
  await collectPartly('12.50');
  sandbox.loseNext('cash-withdrawals/create');
  await press('Save');
  await screen.findByText(/may have recorded this all the same/);
  expect(sandbox.data.cashWithdrawals).toHaveLength(1);
});

test('what was typed stays when the tablet drifts away from its site, and nobody is called back by a late answer', async () => {
  await collectPartly('12.50');
  placePhone(ON_THE_ROAD);
  const release = sandbox.holdNext('cash-withdrawals/create');
  await press('Save');
  await press('Cancel');
  await screen.findByRole('button', { name: 'Reboot' });
  release();
  await press('Reboot');
  await press('Confirm');
  await screen.findByText('Reboot sent to device');
  expect(getRoute()).toEqual(['MaintenanceScreenSelectedDevice']);
});

test('the machines appear also when the tablet finds its site only after the screen has opened', async () => {
  placePhone(ON_THE_ROAD);
  render(<AttendantMaintenanceModeNavigator />, { wrapper: inAttendantApp('lead') });
  await screen.findByLabelText('Search device');
  placePhone(MONONA);
  await screen.findByText('Change Machine');
});

test('another drawer becomes the default one of this tablet', async () => {
  await choose('Counter Drawer');
  await press('Set as Default Cash Drawer');
  await screen.findByText('Cash Drawer (Default)');
  expect(screen.queryByText('Set as Default Cash Drawer')).toBeNull();
});
