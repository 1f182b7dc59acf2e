import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EkVisible } from './EkVisible';

test('what fades out takes no more touches', () => {
  const onPress = jest.fn();
  const draw = (visible: boolean) => (
    <EkVisible visible={visible}>
      <Text onPress={onPress}>Submit</Text>
    </EkVisible>
  );
  const { rerender } = renderWithTheme(draw(true));
  rerender(draw(false));
  fireEvent.press(screen.getByText('Submit', { includeHiddenElements: true }));
  expect(onPress).not.toHaveBeenCalled();
});
