import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { IsLoading } from './IsLoading';
import { useLoadingContext } from './LoadingContext';
import { LoadingProvider } from './LoadingProvider';
import { PauseLoading } from './PauseLoading';

let overlay: ReturnType<typeof useLoadingContext>;
let show: (parts: ('wait' | 'screen' | 'other screen')[]) => void;

function App() {
  const [parts, setParts] = useState<string[]>([]);
  show = next => act(() => setParts(next));
  overlay = useLoadingContext();
  return (
    <>
      {parts.includes('wait') && <IsLoading text="Checking for Updates" />}
      {parts.includes('screen') && <PauseLoading />}
      {parts.includes('other screen') && <PauseLoading />}
      <Text>Content</Text>
    </>
  );
}

beforeEach(() => {
  render(
    <LoadingProvider>
      <App />
    </LoadingProvider>,
  );
});

const getLoader = () => screen.queryByRole('progressbar');

test('the app is covered until a screen is ready, and again when it goes', () => {
  expect(getLoader()).toBeTruthy();
  show(['screen', 'other screen']);
  expect(getLoader()).toBeNull();
  show(['screen']);
  expect(getLoader()).toBeTruthy();
});

test('the loader says what it waits for, as long as it does', () => {
  show(['wait']);
  expect(screen.getByText('Checking for Updates')).toBeTruthy();
  show([]);
  expect(screen.queryByText('Checking for Updates')).toBeNull();
});

test('a forced overlay covers ready screens too, which stay as they are', () => {
  show(['screen']);
  act(() => overlay.setLoadingForce(true));
  expect(getLoader()).toBeTruthy();
  expect(screen.getByText('Content', { includeHiddenElements: true })).toBeTruthy();
});
