import { renderWithTheme } from '@test/renderWithTheme';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { WebViewProps } from '@/sdk/web-view';
import { EkWebView } from './EkWebView';

let mockPage: WebViewProps;
jest.mock('@/sdk/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.useFakeTimers();

test('the loader stays until the page has slid in, and does not come back with the next load', () => {
  renderWithTheme(<EkWebView url="https://game.test" loader={<Text>Loading the game</Text>} />);
  act(() => mockPage.onLoadEnd?.());
  act(() => jest.advanceTimersByTime(799));
  expect(screen.getByText('Loading the game')).toBeVisible();

  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Loading the game')).toBeNull();
  act(() => mockPage.onLoadEnd?.());
  expect(screen.queryByText('Loading the game')).toBeNull();
});
