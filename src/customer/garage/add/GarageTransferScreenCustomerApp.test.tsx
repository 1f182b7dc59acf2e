import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { GarageNavigator } from '@/customer/garage/GarageNavigator';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useGarageContext } from '@/features/garage/GarageContext';

const COLORS = 'evox/get-color-data';
const getVehicle = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];

/** Marcus Ember's vehicle is selected, as on the page from which people come. */
function Garage() {
  const { selectVehicle } = useGarageContext();
  const { account } = useAccountData();
  useOnChange(() => selectVehicle(201, account.external_id__c), []);
  return <GarageNavigator />;
}

function open(as?: string, actingFor?: string) {
  const App = inCustomerApp(as, { params: { screen: EGarageScreens.ModifyVehicle }, actingFor });
  render(
    <App>
      <Garage />
    </App>,
  );
}

async function correctPlate() {
  await press('WI MBR201');
  await act(async () => fireEvent.changeText(screen.getByLabelText('License Plate Number'), 'NEW201'));
  await press('Update');
  await press('Modify');
  await waitFor(() => expect(getVehicle()?.license_plate_number).toBe('NEW201'));
}

test('the form waits for what the vehicle data knows, so that a corrected plate is all that changes', async () => {
  const release = sandbox.holdNext(COLORS);
  const { vif_id, color_id } = getVehicle() ?? {};
  open();
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith(COLORS))).toBe(true));
  await act(async () => release());
  await screen.findByRole('button', { name: 'RAV4' });
  await correctPlate();
  expect(getVehicle()).toMatchObject({ vif_id, color_id });
});

test('staff correct a plate although the vehicle data can not be loaded, and the vehicle stays what it was', async () => {
  sandbox.failAlways(COLORS, 500);
  const { vif_id, color_id } = getVehicle() ?? {};
  open('attendant', 'user-member');
  await correctPlate();
  expect(getVehicle()).toMatchObject({ vif_id, color_id });
});
