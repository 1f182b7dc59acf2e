import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { SelectedAccountBarGlobal } from './SelectedAccountBarGlobal';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test.each([
  ['the account', { accountName: 'Cabin' }, 'Cabin'],
  ['an account without a name', {}, 'My Garage'],
  ['all accounts', { accountName: 'Cabin', isViewAll: true, allowViewAll: true }, 'All Vehicles'],
  ['the account where only one can be shown', { accountName: 'Cabin', isViewAll: true }, 'Cabin'],
])('the bar names %s', (_, props, name) => {
  const openAccountPicker = jest.fn();
  renderWithTheme(<SelectedAccountBarGlobal {...props} openAccountPicker={openAccountPicker} />);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(openAccountPicker).toHaveBeenCalled();
});

test('a vehicle can be edited from the bar, the guest vehicle cannot', () => {
  const edit = jest.fn();
  const vehicle = { make: 'Ford', model: 'Focus' };
  renderWithTheme(
    <SelectedAccountBarGlobal showSelectedVehicle selectedVehicle={vehicle} onSelectedVehicleClick={edit} />,
  );
  fireEvent.press(screen.getByText('FORD Focus'));
  expect(edit).toHaveBeenCalledTimes(1);

  screen.rerender(<SelectedAccountBarGlobal showSelectedVehicle onSelectedVehicleClick={edit} />);
  fireEvent.press(screen.getByText('Guest Vehicle'));
  expect(edit).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Edit Vehicle')).toBeNull();
});
