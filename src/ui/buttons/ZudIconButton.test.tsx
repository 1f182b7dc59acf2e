import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { ZudIconButton } from './ZudIconButton';

test('an icon button without a label is called after its icon', () => {
  const onPress = jest.fn();
  renderWithTheme(
    <ZudIconButton icon="arrow-left" buttonType="text" colorType="primary" size="md" onPress={onPress} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'arrow left' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
