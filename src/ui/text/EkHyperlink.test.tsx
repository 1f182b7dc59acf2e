import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openWebBrowser } from '@/sdk/web-browser';
import { EkHyperlink } from './EkHyperlink';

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
