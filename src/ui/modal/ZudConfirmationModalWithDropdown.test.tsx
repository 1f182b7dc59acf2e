import { renderWithTheme } from '@test/renderWithTheme';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ZudConfirmationModalWithDropdown } from './ZudConfirmationModalWithDropdown';

test('it can only be confirmed with a reason, and hands that on', async () => {
  const confirmAction = jest.fn();
  const items = [
    { label: 'Still dirty', value: 'DIRTY' },
    { label: 'Wrong wash', value: 'WRONG' },
  ];
  renderWithTheme(
    <ZudConfirmationModalWithDropdown
      visible
      titleText="Rewash"
      dropdownLabel="Reason"
      items={items}
      loadingItems={false}
      confirmAction={confirmAction}
      onClose={() => {}}
    />,
  );
  await act(async () => {});
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();

  fireEvent.press(screen.getByRole('combobox'));
  turnWheel(2);
  await act(async () => fireEvent.press(screen.getByText('Done')));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  expect(confirmAction.mock.calls).toEqual([['WRONG']]);
});
