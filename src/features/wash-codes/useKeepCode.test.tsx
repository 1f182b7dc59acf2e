import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef, outsideNavigate } from '@/core';
import { useKeepCode } from './useKeepCode';

const Root = createNativeStackNavigator<ParamListBase>();
const Steps = createNativeStackNavigator<ParamListBase>();

test('the wizard can be swiped away, but not with a code in it', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator
        screenLayout={({ options, children }) => (
          <>
            <Text>{options.gestureEnabled === false ? 'stays' : 'can be swiped away'}</Text>
            {children}
          </>
        )}
      >
        <Root.Screen name="Wizard" component={Wizard} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('stays')).toBeOnTheScreen();
  act(() => outsideNavigate('Wizard', { screen: 'Choose' }));
  expect(screen.getByText('can be swiped away')).toBeOnTheScreen();
});

const Wizard = () => (
  <Steps.Navigator>
    <Steps.Screen name="Code" component={Code} />
    <Steps.Screen name="Choose" component={Choose} />
  </Steps.Navigator>
);

function Code() {
  useKeepCode();
  return null;
}

const Choose = () => null;
