import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { GarageProviderCustomerApp } from '@/customer/providers/GarageProviderCustomerApp';
import { AccountDataProvider } from './AccountDataProvider';
import { AccountsProvider } from './AccountsProvider';
import { SelectedAccountBarCustomerApp } from './SelectedAccountBarCustomerApp';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ navigate: mockNavigate }),
}));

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
const EDIT_VEHICLE = ['GarageRoot', { screen: 'Edit Vehicle', params: undefined }];

test('the holder of the account can edit the vehicle from the bar', async () => {
  await pressVehicle('family', { allowEditMode: true });
  expect(mockNavigate).toHaveBeenCalledWith(...EDIT_VEHICLE);
});

test('someone with whom the account is shared stays where they are', async () => {
  await pressVehicle('milo', { allowEditMode: true });
  expect(mockNavigate).not.toHaveBeenCalled();
});

test.each([
  ['takes the place of editing', true, 1],
  ['waits for the bar to allow it', false, 0],
])('an action of the screen %s', async (_, allowEditMode, calls) => {
  await pressVehicle('family', { allowEditMode, onSelectedVehicleClickOverride: override });
  expect(override).toHaveBeenCalledTimes(calls);
  expect(mockNavigate).not.toHaveBeenCalled();
});

async function pressVehicle(as: string, props: ComponentProps<typeof SelectedAccountBarCustomerApp>) {
  sandbox.data.people.push(MILO);
  render(
    <ThemeForTests>
      <UserSessionForTests as={as}>
        <AccountsProvider>
          <GarageProviderCustomerApp>
            <AccountDataProvider>
              <SelectedAccountBarCustomerApp showSelectedVehicle {...props} />
            </AccountDataProvider>
          </GarageProviderCustomerApp>
        </AccountsProvider>
      </UserSessionForTests>
    </ThemeForTests>,
  );
  fireEvent.press(await screen.findByText('HONDA Odyssey'));
}
