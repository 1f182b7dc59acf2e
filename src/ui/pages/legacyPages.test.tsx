import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openWebBrowser } from '@/sdk/web-browser';
import { EkGarageGrowingInfoModal } from './EkGarageGrowingInfoModal';
import { EkHyperlink } from './EkHyperlink';
import { EkShowForTallPhone } from './EkShowForTallPhone';
import { EkTileButton } from './EkTileButton';
import { EkVisible } from './EkVisible';

jest.mock('@/sdk/image-size', () => ({ getImageSize: () => new Promise(() => {}) }));
jest.mock('@/sdk/web-browser', () => ({ openWebBrowser: jest.fn(async () => {}) }));

test('a link opens its address, or does what it is given to do instead', async () => {
  const onPressAction = jest.fn();
  renderWithTheme(
    <>
      <EkHyperlink text="Terms" url="https://terms.test" />
      <EkHyperlink text="Help" url="" onPressAction={onPressAction} />
    </>,
  );
  await act(async () => void fireEvent.press(screen.getByRole('link', { name: 'Terms' })));
  await act(async () => void fireEvent.press(screen.getByRole('link', { name: 'Help' })));
  expect(jest.mocked(openWebBrowser).mock.calls).toEqual([['https://terms.test']]);
  expect(onPressAction).toHaveBeenCalledTimes(1);
});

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

test.each([
  [600, true],
  [599, false],
])('a window %d points high has room for what only tall phones show: %s', (height, isShown) => {
  renderWithTheme(
    <EkShowForTallPhone>
      <Text>Banner</Text>
    </EkShowForTallPhone>,
    { window: { width: 320, height } },
  );
  expect(screen.queryByText('Banner') !== null).toBe(isShown);
});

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

test("a tenant's text takes the place of the built-in one, also when it is empty", () => {
  renderWithTheme(<EkGarageGrowingInfoModal visible onDismiss={() => {}} />, {
    texts: { GARAGE_GROWING_SUB_HEADER: '' },
  });
  expect(screen.getByText("You're garage is growing!")).toBeVisible();
  expect(screen.queryByText(/existing garge/)).toBeNull();
});
