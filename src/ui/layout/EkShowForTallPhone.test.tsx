import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EkShowForTallPhone } from './EkShowForTallPhone';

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
