import { describeAccount } from '@sandbox/resources/accounts/describeUser';
import { inCustomerApp } from '@test/inCustomerApp';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { useWatch } from 'react-hook-form';
import { Text } from 'react-native';
import { states } from '@/common';
import { FormComponent } from '@/ui';
import { useLicensePlateInputRules } from './useLicensePlateInputRules';
import { VehicleFormLicensePlateInputs } from './VehicleFormLicensePlateInputs';

const user = userEvent.setup();

/** With the plate WI FAM301. */
const getAccountVehicles = () =>
  sandbox.data.accounts
    .filter(({ holderId }) => holderId === 'user-family')
    .flatMap(account => describeAccount(sandbox.data, account).accountVehicles);

test('a plate is refused in the state where the account has it, and a good one reaches the form by "Update"', async () => {
  render(
    <FormComponent defaultValues={{ plate: 'OLD1' }}>
      <VehicleFormLicensePlateInputs
        isChargePerVehicle
        accountVehicles={getAccountVehicles()}
        licensePlateStateFormValue="WI"
        licensePlateNumberFormValue="OLD1"
        licensePlateNumberName="plate"
      />
      <Plate />
    </FormComponent>,
    { wrapper: inCustomerApp('family') },
  );
  const update = await screen.findByRole('button', { name: 'Update' });
  expect(update).toBeDisabled();

  await act(async () => fireEvent.changeText(screen.getByLabelText('License Plate Number'), 'fam301'));
  expect(await screen.findByText('Duplicate License Plate')).toBeVisible();
  expect(update).toBeDisabled();

  await chooseState('IL');
  expect(screen.queryByText('Duplicate License Plate')).toBeNull();
  expect(screen.getByText('The form has OLD1')).toBeVisible();
  await user.press(update);
  expect(await screen.findByText('The form has FAM301')).toBeVisible();
});

function Plate() {
  return <Text>{`The form has ${useWatch({ name: 'plate' })}`}</Text>;
}

async function chooseState(state: string) {
  fireEvent.press(screen.getByRole('combobox', { name: 'License Plate State' }));
  // Before the states stands the empty choice.
  const index = states.findIndex(({ value }) => value === state) + 1;
  turnWheel(index);
  await act(async () => fireEvent.press(screen.getByText('Done')));
}

test.each([
  ['a plate that the account has', {}, 'Duplicate License Plate'],
  ['the plate of the vehicle that is being changed', { currentVehicleId: 301 }, true],
  ['a plate of the account where that is allowed', { allowExistingVehicle: true }, true],
  ['a plate that the caller objects to', { customLicensePlateValidator: () => 'Not this one' }, 'Not this one'],
])('%s', (_, more, verdict) => {
  const plate = { licensePlateStateCurrentValue: 'wi', accountVehicles: getAccountVehicles(), isRequired: true };
  const { result } = renderHook(() => useLicensePlateInputRules({ ...plate, ...more }), {
    wrapper: ({ children }) => (
      <SessionForTests>
        <FormComponent>{children}</FormComponent>
      </SessionForTests>
    ),
  });
  expect(result.current.licensePlateNumberRules.validate('FAM301')).toBe(verdict);
});
