import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Platform, Pressable, Text } from 'react-native';
import { ZudMenu } from './ZudMenu';

test("Android's back key closes an open menu and leaves the screen behind it alone", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const pressBack = listenForBack();
  const leaveScreen = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  renderWithTheme(<Menu />);

  fireEvent.press(screen.getByText('More'));
  expect(await screen.findByText('Logout')).toBeTruthy();
  act(pressBack);
  expect(leaveScreen).not.toHaveBeenCalled();

  act(pressBack);
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

function Menu() {
  const [isOpen, setIsOpen] = useState(false);
  const anchor = (
    <Pressable onPress={() => setIsOpen(true)}>
      <Text>More</Text>
    </Pressable>
  );
  return (
    <ZudMenu visible={isOpen} onDismiss={() => setIsOpen(false)} anchor={anchor}>
      <Text>Logout</Text>
    </ZudMenu>
  );
}

/** Gives the press of Android's back key, which asks its listeners from the last to the first, until one has heeded it. */
function listenForBack() {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  return () => void listeners.findLast(listener => listener({ type: 'hardwareBackPress', timeStamp: 0 }));
}
