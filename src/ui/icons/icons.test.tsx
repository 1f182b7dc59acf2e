import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ZudIcon } from './ZudIcon';
import { ZudIconButton } from './ZudIconButton';
import { ZudSelectableButtonList } from './ZudSelectableButtonList';

test('an icon grows on tablets', () => {
  const sizes = [PHONE, TABLET].map(window => {
    const { unmount } = renderWithTheme(<ZudIcon icon="car" accessibilityLabel="Car" />, { window });
    const { fontSize } = StyleSheet.flatten(screen.getByLabelText('Car').props.style);
    unmount();
    return fontSize;
  });
  expect(sizes).toEqual([40, 60]);
});

test('an icon button without a label is called after its icon', () => {
  const onPress = jest.fn();
  renderWithTheme(
    <ZudIconButton icon="arrow-left" buttonType="text" colorType="primary" size="md" onPress={onPress} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'arrow left' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('of a list of buttons the one that stands for the selected value is marked', () => {
  const onSelectButton = jest.fn();
  const buttons = ['Monthly', 'Yearly'].map(label => ({ label, value: label, getKey: () => label }));
  renderWithTheme(<ZudSelectableButtonList buttons={buttons} selectedValue="Yearly" onSelectButton={onSelectButton} />);

  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Yearly');
  fireEvent.press(screen.getByRole('button', { name: 'Monthly' }));
  expect(onSelectButton).toHaveBeenCalledWith('Monthly');
});
