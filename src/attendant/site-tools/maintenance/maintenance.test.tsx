import { Picker } from '@react-native-picker/picker';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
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

test('cash that was taken out of a machine is noted once, with its reason', async () => {
  await choose('Change Machine');
  await press('Collect Cash');
  await pressText('Partial');
  fireEvent.changeText(await screen.findByLabelText(/Enter Amount/), '12.50');
  fireEvent.press(await screen.findByRole('combobox', { name: 'Reason for opening' }));
  // The wheel turns to the first reason, past the empty choice.
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', 1);
  fireEvent.press(screen.getByText('Done'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await press('Save');
  await waitFor(() =>
    expect(sandbox.data.cashWithdrawals).toEqual([
      expect.objectContaining({ amount: '12.50', withdraw_all: false, withdrawn_by_id: 'user-lead' }),
    ]),
  );
});

test('another drawer becomes the default one of this tablet', async () => {
  await choose('Counter Drawer');
  await press('Set as Default Cash Drawer');
  await screen.findByText('Cash Drawer (Default)');
  expect(screen.queryByText('Set as Default Cash Drawer')).toBeNull();
});
