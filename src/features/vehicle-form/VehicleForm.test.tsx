import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SAMPLE_REGISTRATION } from '@sandbox/data/vehicleModels';
import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { type ComponentType, use, useState } from 'react';
import { CUSTOM_VALUE } from './customVehicleItems';
import { type EvoxData, EvoxDataContext } from './data/EvoxDataContext';
import { EvoxDataProvider } from './data/EvoxDataProvider';
import { useFillVehicleForm } from './state/useFillVehicleForm';
import { VehicleFormProvider } from './state/VehicleFormProvider';
import { VehicleForm } from './VehicleForm';
import { VehicleFormNavigator } from './VehicleFormNavigator';
import type { VehicleFormValues } from './VehicleFormValues';
import { withVehicleForm } from './withVehicleForm';

const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

const ESCAPE = { year: 2020, make: 'Ford', model: 'Escape', body: 'SUV' };
const ESCAPE_BLUE = { id: 6021, vif_id: 602, name: 'Lake Blue' };
const F150_BLUE = { id: 6031, vif_id: 603, name: 'Lake Blue' };
const PLATE = { license_plate_state: 'WI', license_plate_number: 'ABC123' };

const Stack = createNativeStackNavigator();
const save = jest.fn(async (_: VehicleFormValues): Promise<void> => {});
let data: EvoxData;
let show: (isShown: boolean) => void;
let beginToFill: ReturnType<typeof useFillVehicleForm>;

/** Like many screens with the form, it takes the form away while another vehicle loads. */
function Screen() {
  data = use(EvoxDataContext);
  beginToFill = useFillVehicleForm();
  const { vehicleInitialValues, isLoadingInitialData } = data;
  const [isShown, setIsShown] = useState(true);
  show = setIsShown;
  if (isLoadingInitialData || !isShown) return null;
  return (
    <VehicleForm
      isChargePerVehicle
      vehicleId={vehicleInitialValues?.vehicle_id}
      handleSubmit={save}
      submitText="Save"
    />
  );
}

async function open(vehicle?: Parameters<EvoxData['setVehicleInitialValues']>[0], component: ComponentType = Screen) {
  render(
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Form" component={component} />
          <Stack.Screen name="VehicleForm" component={VehicleFormNavigator} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>,
    { wrapper: inCustomerApp() },
  );
  await screen.findByText('Save');
  if (vehicle) await act(() => data.setVehicleInitialValues(vehicle));
}

test('what comes in one kind only chooses itself, down to the colour', async () => {
  await open(PLATE);
  await pressText('Year');
  await pressText('2013');
  for (const text of ['Tesla', 'Model S', 'Sedan', 'Midnight Black']) await screen.findByText(text);
  await pressText('Save');
  expect(save.mock.calls[0]?.[0]).toMatchObject({ ...PLATE, year: 2013, color: { id: 12010, vif_id: 1201 } });
});

test('the animation in place of a picture never says that something loads', async () => {
  await open();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('another make takes along what was chosen for the one before; the same one changes nothing', async () => {
  await open({ ...ESCAPE, color: ESCAPE_BLUE, vehicle_id: 5 });
  sandbox.requests.length = 0;
  await pressText('Ford');
  await pressText('FORD');
  expect(screen.getByText('Lake Blue')).toBeVisible();
  expect(sandbox.requests.filter(({ path }) => path.includes('evox'))).toEqual([]);

  await pressText('Ford');
  await pressText('HONDA');
  for (const text of ['2020', 'Honda', 'Model', 'Body Style', 'Color']) expect(screen.getByText(text)).toBeVisible();
});

test('below an own year all is entered by hand', async () => {
  await open(PLATE);
  await pressText('Year');
  await pressText('OTHER');
  await type('Custom year', '1850');
  expect(await screen.findByText('Invalid year')).toBeVisible();
  await type('Custom year', '1950');
  await pressText('Update');
  await waitForElementToBeRemoved(() => screen.queryByText('Update'));

  for (const [level, entry] of [
    ['make', 'Nash'],
    ['model', 'Rambler'],
  ] as const) {
    await pressText(new RegExp(`^${level}$`, 'i'));
    await type(`Custom ${level}`, entry);
    await pressText('Update');
    await waitForElementToBeRemoved(() => screen.queryByText('Update'));
  }
  expect(screen.getByText('Save')).toBeDisabled();
  await pressText('Body Style');
  await pressText('Pickup');
  await pressText('Color');
  await pressText('Green');
  await pressText('Save');
  expect(save.mock.calls[0]?.[0]).toMatchObject({
    ...{ year: CUSTOM_VALUE, make: CUSTOM_VALUE, model: CUSTOM_VALUE, body: CUSTOM_VALUE, color: CUSTOM_VALUE },
    ...{ yearCustom: '1950', makeCustom: 'Nash', modelCustom: 'Rambler', bodyCustom: 'pickup', colorCustom: 'Green' },
  });
});

test('what the platform offered for the year before comes too late', async () => {
  const release = sandbox.holdNext('evox/get-makes');
  await open();
  await pressText('Year');
  await pressText('2013');
  await pressText('2013');
  await pressText('2020');
  await act(async () => release());
  await pressText('Make');
  expect(screen.getByText('TOYOTA')).toBeVisible();
  expect(screen.queryByText(/tesla/i)).toBeNull();
});

test('a list that could not be loaded is asked for again when it is opened', async () => {
  sandbox.failNext('evox/get-makes', 500);
  await open();
  await pressText('Year');
  await pressText('2020');
  await pressText('Make');
  expect(await screen.findByText('TOYOTA')).toBeVisible();
});

test('where the platform fails, customers can still enter their own', async () => {
  sandbox.failAlways('evox/get-makes', 500);
  await open();
  await pressText('Year');
  await pressText('2020');
  await pressText('Make');
  await pressText('OTHER');
  expect(screen.getByLabelText('Custom make')).toBeVisible();
});

test('a known vehicle can be saved once it has changed, by hand or by a look-up', async () => {
  await open({ ...ESCAPE, ...PLATE, color: ESCAPE_BLUE, vehicle_id: 5 });
  expect(screen.getByText('Save')).toBeDisabled();

  await act(async () => beginToFill()({ ...ESCAPE, model: 'F-150', body: 'Pickup', color: F150_BLUE }));
  expect(screen.getByText('F-150')).toBeVisible();
  expect(screen.getByText('WI ABC123')).toBeVisible();
  expect(screen.getByText('Save')).toBeEnabled();
});

test('a look-up for a vehicle that is no longer in the form changes nothing', async () => {
  await open(ESCAPE);
  const fill = beginToFill();
  await act(() => data.setVehicleInitialValues(PLATE));
  await act(() => fill(ESCAPE));
  expect(screen.getByText('WI ABC123')).toBeVisible();
  expect(screen.queryByText('Escape')).toBeNull();
});

test('a form that makes room while its next vehicle loads comes back with that one', async () => {
  await open(PLATE);
  const release = sandbox.holdNext('evox/get-makes');
  await act(async () => void data.setVehicleInitialValues({ ...ESCAPE, vehicle_id: 6 }));
  expect(screen.queryByText('Year')).toBeNull();
  await act(async () => release());
  expect(await screen.findByText('Escape')).toBeVisible();
  expect(screen.getByText('License Plate')).toBeVisible();
});

test('of two vehicles the form opens on the one asked for last, whichever is found first', async () => {
  await open();
  const release = sandbox.holdNext('evox/look-up-license-plate');
  await act(async () => void data.lookupVehicleData(SAMPLE_REGISTRATION));
  await act(() => data.setVehicleInitialValues(ESCAPE));
  await act(async () => release());
  expect(screen.getByText('Escape')).toBeVisible();
  expect(screen.getByText('License Plate')).toBeVisible();
});

test('a form that is left leaves nothing for the next one', async () => {
  await open({ ...ESCAPE, ...PLATE });
  act(() => show(false));
  act(() => show(true));
  for (const text of ['Year', 'Make', 'License Plate']) expect(screen.getByText(text)).toBeVisible();
});

test('a form that opens over another one begins empty, and leaves that as it was', async () => {
  let showUpper = (_: boolean) => {};
  const Upper = withVehicleForm(() => <VehicleForm isChargePerVehicle handleSubmit={save} submitText="Save above" />);
  await open({ ...ESCAPE, ...PLATE }, () => {
    const [isUpperShown, setIsUpperShown] = useState(false);
    showUpper = setIsUpperShown;
    return (
      <>
        <Screen />
        {isUpperShown && <Upper />}
      </>
    );
  });
  act(() => showUpper(true));
  await screen.findByText('Save above');
  expect(screen.getByText('Year')).toBeVisible();
  act(() => showUpper(false));
  for (const text of ['Escape', 'WI ABC123']) expect(screen.getByText(text)).toBeVisible();
});

test('where it outlives a customer, the next one finds it empty, also of what is looked up for the last', async () => {
  let serve = (_: string) => {};
  await open(undefined, () => {
    const [customer, setCustomer] = useState('last');
    serve = setCustomer;
    return (
      <EvoxDataProvider owner={customer}>
        <VehicleFormProvider>
          <Screen />
        </VehicleFormProvider>
      </EvoxDataProvider>
    );
  });
  await act(() => data.setVehicleInitialValues({ ...ESCAPE, ...PLATE }));
  const fill = beginToFill();
  const release = sandbox.holdNext('evox/look-up-license-plate');
  await act(async () => void data.lookupVehicleData(SAMPLE_REGISTRATION));
  act(() => serve('next'));
  await act(async () => release());
  await act(() => fill(ESCAPE));
  for (const text of ['Year', 'Make', 'License Plate']) expect(screen.getByText(text)).toBeVisible();
});

test('a vehicle that is refused stays in the form, and the reason is shown', async () => {
  save.mockRejectedValueOnce(new Error('This plate belongs to another vehicle.'));
  await open({ ...ESCAPE, ...PLATE, color: ESCAPE_BLUE });
  await pressText('Save');
  await screen.findByText('This plate belongs to another vehicle.');
  expect(screen.getByText('Escape')).toBeTruthy();
});
