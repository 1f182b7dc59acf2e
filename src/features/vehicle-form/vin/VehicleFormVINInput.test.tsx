import { SAMPLE_VIN } from '@sandbox/data/createData';
import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { use } from 'react';
import { useFormState } from 'react-hook-form';
import { Button, Text } from 'react-native';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useVehicleFormValues } from '@/features/vehicle-form/state/useVehicleFormValues';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import { VehicleFormProviderFormContextProvider } from '@/features/vehicle-form/state/VehicleFormProviderFormContextProvider';
import { useVehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import { VehicleFormVINInput } from './VehicleFormVINInput';

const user = userEvent.setup();

const CIVIC = { vehicle_id: 1, year: 2020, make: 'Honda', model: 'Civic', body: 'Sedan', license_plate_number: 'OLD1' };

function Form() {
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const { year, model, color, vin, license_plate_number } = useVehicleFormValues();
  const { isDirty } = useFormState({ control: useVehicleFormContext().control });
  const colorName = typeof color === 'object' ? color?.name : color;
  return (
    <VehicleFormProviderFormContextProvider>
      <Button title="Open" onPress={() => setVehicleInitialValues({ ...CIVIC }, true)} />
      <Text>{[year, model, colorName, vin, license_plate_number, isDirty ? 'changed' : 'as it was'].join()}</Text>
      <VehicleFormVINInput nav={useVehicleFormRoutes()} />
    </VehicleFormProviderFormContextProvider>
  );
}

async function lookUp(vin: string) {
  sandbox.data.branding.generalInformation.capture_vin_on_vehicle = true;
  render(<Form />, { wrapper: inCustomerApp() });
  await pressText('Open');
  await act(async () => fireEvent.changeText(screen.getByLabelText('VIN'), vin));
}

test('the vehicle of a VIN takes the place of what the form held, all but the plate, and can be saved', async () => {
  await lookUp(SAMPLE_VIN.toLowerCase());
  await user.press(screen.getByText('Update'));
  await screen.findByText(`2023,Outback,Barn Red,${SAMPLE_VIN},OLD1,changed`);
});

test('of a VIN that nobody knows only the VIN stays', async () => {
  await lookUp('2WASH234X5CA12345');
  await user.press(screen.getByText('Update'));
  await screen.findByText(',,,2WASH234X5CA12345,OLD1,changed');
});

test('what is no VIN is not looked up', async () => {
  await lookUp('1WASH234X5CAO2345');
  expect(await screen.findByText('Invalid VIN')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
});

test('a vehicle that is found when the form shows another one by then changes nothing', async () => {
  await lookUp(SAMPLE_VIN);
  const answer = sandbox.holdNext('evox/look-up-vin');
  await user.press(screen.getByText('Update'));
  await user.press(screen.getByText('Open'));
  await act(async () => answer());
  expect(screen.getByText('2020,Civic,,,OLD1,as it was')).toBeVisible();
});
