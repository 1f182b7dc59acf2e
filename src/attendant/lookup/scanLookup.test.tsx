import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { wait } from '@/core';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { ScanLookupLicensePlate } from './ScanLookupLicensePlate';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

const user = userEvent.setup();

let serving: ReturnType<typeof useServed>;

function Scan() {
  serving = useServed();
  return <ScanLookupLicensePlate />;
}

/** The plate is typed: what a camera reads goes the same way. */
async function search(plate: string, who?: string) {
  camerasForTests.permission = 'granted';
  render(<Scan />, { wrapper: inAttendantApp('attendant', { serving: who }) });
  await pressText('Enter Manually');
  fireEvent.changeText(screen.getByLabelText('License Plate'), plate);
  await user.press(screen.getByRole('button', { name: 'Search' }));
}

test('the owner of a car is served with it', async () => {
  await search('mbr-201');
  await waitFor(() => expect(getRoute()).toEqual(['AccountActions', { showAccountPicker: false }]));
  expect(serving.served).toMatchObject({
    customer: { userId: 'user-member', accountId: 'account-2' },
    vehicleId: 201,
  });
});

test('a car on another account of the same customer brings that account with it', async () => {
  await search('CABIN1', 'user-family');
  await waitFor(() => expect(getRoute()[0]).toBe('AccountActions'));
  expect(serving.served).toMatchObject({ customer: { accountId: 'account-7' }, vehicleId: 311 });
});

test('a car of nobody leads to the search by hand', async () => {
  await search('XYZ789');
  await pressText('Search User Manually');
  expect(getRoute()).toEqual(['MemberLookup', { memberEmail: '', fromAttendantWizard: true }]);
});

test('who is found only after staff went on with somebody else is not served', async () => {
  const release = sandbox.holdNext('find-user-by-license-plate');
  await search('MBR201');
  act(() => serving.serve({ userId: 'user-family' }));
  await act(async () => {
    release();
    await wait(700);
  });
  expect(serving.served.customer?.userId).toBe('user-family');
  expect(getRoute()[0]).toBe('Here');
});
