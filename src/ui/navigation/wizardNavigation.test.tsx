import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useZudTheme } from '@/core';
import { goBackToPreviousStack, popToTopRoute, removeLastRoute, resetRouteState } from './routeActions';
import { getMenuScreenOptions } from './screenOptions';
import { useCloseWizard } from './useCloseWizard';

jest.useFakeTimers();

const Root = createNativeStackNavigator();
const Steps = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

beforeEach(async () => {
  renderWithTheme(
    <NavigationContainer ref={navigation}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Root.Screen name="Home" component={Home} />
        <Root.Screen name="Deals" component={Home} />
        <Root.Screen name="WashWizard" component={WashWizard} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await push('Deals');
  await push('WashWizard');
});

test('the back arrow shows past the first screen of the wizard, and leads back to it', async () => {
  expect(screen.queryByLabelText('Go back')).toBeNull();

  await push('Pay');
  await act(async () => void fireEvent.press(screen.getByLabelText('Go back')));
  expect(path()).toEqual(['Home', 'Deals', 'WashWizard', 'Choose']);
  expect(screen.queryByLabelText('Go back')).toBeNull();
});

test.each([
  ['the close button', () => screen.getByRole('button', { name: 'Close' })],
  ['a button of the screen', () => screen.getByText('Done')],
])('%s closes the whole wizard and nothing below it, even when it is pressed twice', async (_, getButton) => {
  await push('Pay');
  const close = getButton();
  await act(async () => {
    fireEvent.press(close);
    fireEvent.press(close);
  });
  expect(path()).toEqual(['Home', 'Deals']);
});

test.each([
  ['back to its first screen', popToTopRoute],
  ['afresh', resetRouteState],
])('another route can be taken %s', async (_, change) => {
  await push('Pay');
  await act(async () => change(navigation, 'WashWizard'));
  expect(path()).toEqual(['Home', 'Deals', 'WashWizard', 'Choose']);
});

test('a navigator never loses its only route', async () => {
  await act(async () => navigation.reset({ routes: [{ name: 'Home' }] }));
  await act(async () => navigation.dispatch(removeLastRoute));
  expect(path()).toEqual(['Home']);
});

test('leaving the outermost stack leads to its first screen', async () => {
  await act(async () => goBackToPreviousStack(navigation));
  expect(path()).toEqual(['Home']);
});

function WashWizard() {
  return (
    <Steps.Navigator screenOptions={{ ...getMenuScreenOptions('WashWizard', useZudTheme()), animation: 'none' }}>
      <Steps.Screen name="Choose" component={Home} />
      <Steps.Screen name="Pay" component={Pay} />
    </Steps.Navigator>
  );
}

function Pay() {
  return <Text onPress={useCloseWizard()}>Done</Text>;
}

function Home() {
  return <Text>Screen</Text>;
}

const push = (name: string) => act(async () => navigation.dispatch(StackActions.push(name)));

/** The routes of the root stack, then those of the stack in the last one. */
function path() {
  const routes = navigation.getRootState()?.routes ?? [];
  return [...routes, ...(routes.at(-1)?.state?.routes ?? [])].map(({ name }) => name);
}
