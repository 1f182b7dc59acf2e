import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { ZudSelectableButtonList } from './ZudSelectableButtonList';

test('of a list of buttons the one that stands for the selected value is marked', () => {
  const onSelectButton = jest.fn();
  const buttons = ['Monthly', 'Yearly'].map(label => ({ label, value: label, getKey: () => label }));
  renderWithTheme(<ZudSelectableButtonList buttons={buttons} selectedValue="Yearly" onSelectButton={onSelectButton} />);

  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Yearly');
  fireEvent.press(screen.getByRole('button', { name: 'Monthly' }));
  expect(onSelectButton).toHaveBeenCalledWith('Monthly');
});
