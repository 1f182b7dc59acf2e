import { inAttendantApp } from '@test/inAttendantApp';
import { layOut } from '@test/layout/layOut';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { navigationRef, outsideNavigate } from '@/core';
import { EditCustomerDetailsModal } from './EditCustomerDetailsModal';
import { FixLicensePlateModal } from './FixLicensePlateModal';

const user = userEvent.setup();
const onClose = jest.fn();

let served: ReturnType<typeof useServed>['served'];

function Corrections({ of }: { of: 'customer' | 'plate' }) {
  served = useServed().served;
  const { selectedTunnelSession: session } = useTunnelSessionsContext();
  if (!session) return null;
  return of === 'customer' ? (
    <EditCustomerDetailsModal tunnelSession={session} visible onCancel={onClose} />
  ) : (
    <FixLicensePlateModal visible onClose={onClose} />
  );
}

/** Staff stand before a car and find that the cameras were wrong. */
function open(
  of: 'customer' | 'plate',
  driver: Parameters<typeof sandbox.lane.arrive>[0] = 'member',
  more: object = {},
) {
  const car = sandbox.lane.arrive(driver);
  render(<Corrections of={of} />, { wrapper: inAttendantApp('attendant', { sessionId: car.id, ...more }) });
  return car;
}

async function enter(label: string, text: string) {
  // A tab may have the name of its field.
  const field = (await screen.findAllByLabelText(label)).at(-1);
  await act(async () => fireEvent.changeText(field as never, text));
}

const findVehicles = (id: string) =>
  sandbox.data.accounts.find(({ external_id__c }) => external_id__c === id)?.vehicles;

describe('the customer of a car', () => {
  test('is somebody else, who is found by the plate and served from then on', async () => {
    const car = open('customer');
    expect(await screen.findByText('608-555-0122')).toBeVisible();
    await press('No');
    expect(await screen.findByRole('button', { name: 'Next' })).toBeDisabled();
    await press('License Plate');
    await enter('License Plate', 'FAM302');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());
    await press('Next');

    await screen.findByText(/FAM301/);
    await press('Confirm');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car).toMatchObject({ userId: 'user-family', vehicleId: 302 });
    await waitFor(() => expect(served).toMatchObject({ customer: { userId: 'user-family' }, vehicleId: 302 }));
  });

  test('is in sight among those who are found, also on a small tablet', async () => {
    const window = { width: 960, height: 600 };
    Dimensions.set({ window: { ...window, scale: 2, fontScale: 1 } });
    open('customer', 'member', { window });
    await press('No');
    await enter('Email, Phone No. or Name', 'Milligan');
    const found = await screen.findByText('Fay Milligan');
    const boxes = await layOut(window);
    const getTop = (part: ReactTestInstance) => boxes.get(part)?.top ?? 0;
    const next = screen.getByRole('button', { name: 'Next' });
    expect(getTop(next) - getTop(found)).toBeGreaterThan(80);
    expect(getTop(next)).toBeLessThan(window.height - 50);
  });

  test('is still chosen after support was asked for over the choice of their car', async () => {
    open('customer');
    await press('No');
    await enter('Email, Phone No. or Name', 'newell');
    await pressText('Nora Newell');
    await press('Next');
    await screen.findByText(/NEW101/);
    act(() => outsideNavigate('CreateTicketScreen'));
    await waitFor(() => expect(screen.queryByText(/NEW101/)).toBeNull());
    act(() => navigationRef.goBack());
    expect(await screen.findByText(/NEW101/)).toBeOnTheScreen();
  });

  test('has come in a new car, which they get', async () => {
    const car = open('customer');
    await press('Yes');
    await screen.findByText(/MBR201/);
    expect(screen.queryByText('Guest Car')).toBeNull();
    await press('Add New Vehicle');
    expect(await screen.findByText('Duplicate License Plate')).toBeVisible();
    await enter('License Plate Number', 'new 1');
    expect(await screen.findByText(/can only contain letters/)).toBeVisible();
    await enter('License Plate Number', 'new999');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
    await press('Confirm');

    await waitFor(() => expect(onClose).toHaveBeenCalled());
    const added = findVehicles('account-2')?.at(-1);
    expect(added).toMatchObject({ license_plate_state: 'WI', license_plate_number: 'NEW999' });
    expect(car).toMatchObject({ userId: 'user-member', vehicleId: added?.vehicleId });
  });

  test('is somebody else, who gets the new car in which they have come', async () => {
    const car = open('customer');
    await press('No');
    await enter('Email, Phone No. or Name', 'newell');
    await pressText('Nora Newell');
    await press('Next');
    await screen.findByText(/NEW101/);
    await press('Add New Vehicle');
    await enter('License Plate Number', 'NEW999');
    await press('Confirm');

    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car).toMatchObject({ userId: 'user-new', vehicleId: findVehicles('account-1')?.[1]?.vehicleId });
    await waitFor(() => expect(served.customer?.userId).toBe('user-new'));
  });

  test('gets the new car on an account of their own, also where one that is shared with them comes first', async () => {
    const { accounts } = sandbox.data;
    accounts.sort(
      (one, other) => Number(other.external_id__c === 'account-8') - Number(one.external_id__c === 'account-8'),
    );
    open('customer', 'family');
    await press('Yes');
    await screen.findByText(/FAM301/);
    await press('Add New Vehicle');
    await enter('License Plate Number', 'NEW999');
    await press('Confirm');

    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(findVehicles('account-8')).toHaveLength(1);
    expect(findVehicles('account-3')?.at(-1)).toMatchObject({ license_plate_number: 'NEW999' });
  });

  test.each([
    ['the only vehicle that they have', 'member', 'Nora Newell', 'NEW101', 101],
    ['the one of several that staff choose', 'new', 'Fay Milligan', 'FAM302', 302],
  ])('is somebody else, who has come in %s', async (_, driver, name, plate, vehicleId) => {
    const car = open('customer', driver);
    await press('No');
    await enter('Email, Phone No. or Name', name);
    await pressText(name);
    await press('Next');
    await screen.findByText(new RegExp(plate));
    if (screen.queryByRole('button', { name: 'Confirm', disabled: true })) await pressText(new RegExp(plate));
    await press('Confirm');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car.vehicleId).toBe(vehicleId);
  });

  test('was never there: the car is a guest, also when its plate can not be corrected', async () => {
    const car = open('customer');
    await press('No');
    await user.press(await screen.findByRole('radio', { name: 'Guest' }));
    await press('Next');
    await enter('License Plate Number', 'GST100');
    sandbox.failNext('correct-license-plate', 500);
    await press('Confirm');
    expect(await screen.findByText('Failed to correct vehicle. Please try again.')).toBeVisible();
    expect(onClose).toHaveBeenCalled();
    expect(car).toMatchObject({ userId: 'user-guest', vehicleId: null });
  });

  test('keeps their car, also when the correction is refused at first', async () => {
    const car = open('customer');
    await press('Yes');
    await screen.findByText(/MBR201/);
    sandbox.failNext('correct-user-and-vehicle', 500);
    await press('Confirm');
    expect(await screen.findByText('Something went wrong. Please try again.')).toBeVisible();
    expect(onClose).not.toHaveBeenCalled();
    await press('Confirm');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car).toMatchObject({ userId: 'user-member', vehicleId: 201 });
  });

  test('has only their own vehicles to choose from, however late those of the one before arrive', async () => {
    open('customer');
    const release = sandbox.holdNext('get-all-user-vehicles');
    await press('Yes');
    await press('Go back');
    await press('No');
    await enter('Email, Phone No. or Name', 'newell');
    await pressText('Nora Newell');
    await press('Next');
    await screen.findByText(/NEW101/);
    await act(async () => release());
    expect(screen.queryByText(/MBR201/)).toBeNull();
    expect(screen.getByText('Guest Car')).toBeVisible();
  });
});

describe('a plate that was misread', () => {
  const fix = async (plate: string) => {
    await enter('License Plate Number', plate);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
    await press('Save');
  };

  test.each([
    ['of a customer, whose car it is then', 'FAM301', { userId: 'user-family', vehicleId: 301 }],
    ['of nobody, whose car is a guest', 'XYZ789', { userId: 'user-guest', vehicleId: null }],
  ])('is %s', async (_, plate, owner) => {
    const car = open('plate');
    await fix(plate);
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car).toMatchObject(owner);
  });

  test('belongs to several customers, of whom staff choose one', async () => {
    const [vehicle] = findVehicles('account-1') ?? [];
    if (vehicle) vehicle.license_plate_number = 'FAM301';
    const car = open('plate');
    await fix('FAM301');
    expect(await screen.findByText('The following users are associated with this license plate')).toBeVisible();
    await user.press(screen.getByText('Nora Newell'));
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(car).toMatchObject({ userId: 'user-new', vehicleId: 101 });
  });

  test('stays in the form when nobody can be looked for', async () => {
    const car = open('plate');
    sandbox.failNext('lookup-users-by-license-plate', 500);
    await fix('FAM301');
    expect(await screen.findByText('License plate lookup failed.')).toBeVisible();
    expect(screen.getByDisplayValue('FAM301')).toBeVisible();
    expect(car.userId).toBe('user-member');
  });
});
