import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { TEST_IDS } from '@/core';
import { StatusBarBackground, useDrawBehindStatusBar } from './StatusBarBackground';

test("the device's signs stand on the theme's colour, unless the screen in front draws there itself", () => {
  const draw = (isHomeInFront: boolean) => (
    <SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: 0, left: 0 }}>
      <Home isInFront={isHomeInFront} />
      <StatusBarBackground />
    </SafeAreaInsetsContext>
  );
  const background = () => screen.queryByTestId(TEST_IDS.StatusBarBackground_View_Container);
  const { rerender } = renderWithTheme(draw(false));
  expect(background()).toHaveStyle({ height: 47, backgroundColor: '#1c4da1' });

  rerender(draw(true));
  expect(background()).toBeNull();
  rerender(draw(false));
  expect(background()).toBeTruthy();
});

function Home({ isInFront }: { isInFront: boolean }) {
  useDrawBehindStatusBar(isInFront);
  return null;
}
