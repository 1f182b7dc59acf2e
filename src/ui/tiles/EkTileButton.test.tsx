import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { EkTileButton } from './EkTileButton';

jest.mock('@/sdk/image-size', () => ({ getImageSize: () => new Promise(() => {}) }));

test('a tile shows its image in place of its label, which still names it', () => {
  renderWithTheme(
    <EkTileButton imgUrl="https://images.test/bay.png" imgWidth={100} label="Bay 1" onPress={() => {}} />,
  );
  expect(screen.getByRole('button', { name: 'Bay 1' })).toBeVisible();
  expect(screen.queryByText('Bay 1')).toBeNull();
});

test.each([
  ['a tile', false, 1],
  ['a disabled tile', true, 0],
])("a screen reader's magic tap on %s", (_, disabled, presses) => {
  const onPress = jest.fn();
  renderWithTheme(<EkTileButton label="Bay 1" disabled={disabled} onPress={onPress} />);
  fireEvent(screen.getByRole('button', { name: 'Bay 1' }), 'magicTap');
  expect(onPress).toHaveBeenCalledTimes(presses);
});
