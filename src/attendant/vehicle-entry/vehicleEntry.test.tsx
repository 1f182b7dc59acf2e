import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { SaleVehicleEntry } from './SaleVehicleEntry';

const user = userEvent.setup();

test.each([
  ['a mistyped tag', { license_plate_number: null, rfid: 'TAG1', does_not_have_license_plate: true }],
  ['a plate that it never had', {}],
])('a car without a license plate gets its tag in place of %s', async (_, known) => {
  sandbox.data.branding.generalInformation.allow_memberships_for_vehicles_without_license_plates = true;
  const [car] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles ?? [];
  Object.assign(car ?? {}, { vif_id: -1, color_id: -1, ...known });
  const goOn = jest.fn();
  render(<SaleVehicleEntry goOn={goOn} />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-new', vehicleId: 101 }),
  });
  await user.press(await screen.findByRole('checkbox', { name: 'Does not have license plate' }));
  await user.type(await screen.findByLabelText('RFID Number'), 'TAG2');
  await press('Update License Plate');
  await waitFor(() => expect(goOn).toHaveBeenCalled());
  expect(car).toMatchObject({ rfid: 'TAG2', license_plate_number: null });
});
