import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SelectedAccountBarCustomerApp } from './SelectedAccountBarCustomerApp';

/** The family shares its account with him. */
const MILO = {
  userId: 'user-milo',
  email: 'milo@dunbrisk.test',
  password: SAMPLE_PASSWORD,
  name: 'Milo Milligan',
  groups: [],
  confirmed: true,
};
const override = jest.fn();

test('the holder of the account can edit the vehicle from the bar', async () => {
  await pressVehicle('family', { allowEditMode: true });
  expect(getRoute()).toEqual(['GarageRoot', { screen: 'Edit Vehicle' }]);
});

test('someone with whom the account is shared stays where they are', async () => {
  sandbox.data.people.push(MILO);
  for (const user of sandbox.data.users) user.device_registration_id__c ??= 'registered';
  await pressVehicle('milo', { allowEditMode: true });
  expect(getRoute()).toEqual(['Here']);
});

test.each([
  ['takes the place of editing', true, 1],
  ['waits for the bar to allow it', false, 0],
])('an action of the screen %s', async (_, allowEditMode, calls) => {
  await pressVehicle('family', { allowEditMode, onSelectedVehicleClickOverride: override });
  expect(override).toHaveBeenCalledTimes(calls);
  expect(getRoute()).toEqual(['Here']);
});

async function pressVehicle(as: string, props: ComponentProps<typeof SelectedAccountBarCustomerApp>) {
  render(<SelectedAccountBarCustomerApp showSelectedVehicle {...props} />, { wrapper: inCustomerApp(as) });
  await pressText('HONDA Odyssey');
}
