import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { FirebaseProvider, navigationRef } from '@/core';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { Navigation } from './Navigation';

const Stack = createNativeStackNavigator();
const Empty = () => null;

function Plans() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="List" component={Empty} />
      <Stack.Screen name="Details" component={Empty} />
    </Stack.Navigator>
  );
}

test('each screen that comes to the front is logged with the way to it, and the first is not', () => {
  render(
    <FirebaseProvider>
      <Navigation colorScheme="light">
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Empty} />
          <Stack.Screen name="Plans" component={Plans} />
        </Stack.Navigator>
      </Navigation>
    </FirebaseProvider>,
  );
  const dispatch = (action: CommonActions.Action) => act(() => navigationRef.dispatch(action));

  dispatch(CommonActions.navigate('Plans', { screen: 'Details' }));
  dispatch(CommonActions.setParams({ plan: 7 }));
  dispatch(CommonActions.goBack());

  const screens = jest.mocked(logAnalyticsEvent).mock.calls.map(([, { firebase_screen }]) => firebase_screen);
  expect(screens).toEqual(['Plans/Details', 'Home']);
});
