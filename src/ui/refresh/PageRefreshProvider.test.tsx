import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, TabActions } from '@react-navigation/native';
import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GlobalRefreshProvider } from './GlobalRefreshProvider';
import { PageRefreshProvider } from './PageRefreshProvider';
import { useRefreshContext } from './RefreshContext';
import { RefreshRegistry } from './RefreshRegistry';
import { useRefreshEffect } from './useRefreshEffect';

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef();

const reloaded: string[] = [];

test('a pull reloads what the whole app shares and the page that is shown, each once', async () => {
  renderWithTheme(
    <GlobalRefreshProvider>
      <Reloading name="Account" />
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator screenOptions={{ lazy: false }}>
          <Tabs.Screen name="Home" component={Page} />
          <Tabs.Screen name="Garage" component={Page} />
        </Tabs.Navigator>
      </NavigationContainer>
    </GlobalRefreshProvider>,
  );

  await pullOn('Home');
  expect(reloaded.splice(0).sort()).toEqual(['Account', 'Home']);

  await act(async () => navigation.dispatch(TabActions.jumpTo('Garage')));
  await pullOn('Garage');
  expect(reloaded.sort()).toEqual(['Account', 'Garage']);
});

const pullOn = (page: string) => act(async () => void fireEvent.press(screen.getByText(`Reload from ${page}`)));

function Page({ route }: { route: { name: string } }) {
  return (
    <PageRefreshProvider>
      <Reloading name={route.name} />
    </PageRefreshProvider>
  );
}

function Reloading({ name }: { name: string }) {
  const { triggerRefresh } = useRefreshContext();
  useRefreshEffect(() => reloaded.push(name));
  return <Text onPress={triggerRefresh}>Reload from {name}</Text>;
}

test('one failure is told, while the others reload all the same', async () => {
  const registry = new RefreshRegistry();
  const reload = jest.fn();
  registry.registerRefresh(() => {
    throw new Error('No network');
  });
  const unregister = registry.registerRefresh(reload);

  await expect(registry.triggerRefresh()).rejects.toThrow('No network');
  expect(reload).toHaveBeenCalledTimes(1);

  unregister();
  await expect(registry.triggerRefresh()).rejects.toThrow('No network');
  expect(reload).toHaveBeenCalledTimes(1);
});
