import { act, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { ErrorUtility, environment } from '@/core';
import { combineComponentsWithPerformanceLogging } from './withPerformanceLogging';
import { withProviders } from './withProviders';

test('the first provider is outermost, and the component keeps its properties', () => {
  const Screen = withProviders(Outer, Inner)(Name);
  render(<Screen name="screen" />);
  expect(screen.getByText('outer inner screen')).toBeVisible();
});

test.each([
  ['is reported when it takes longer than the limit', 100, ['Slow took longer than 100 ms to render: 150 ms']],
  ['is not reported when there is no limit', Number.NaN, []],
])('a provider that holds its children back %s', (_, limit, reports) => {
  jest.useFakeTimers();
  jest.replaceProperty(environment, 'componentRenderLimitMs', limit);
  const captureError = jest.spyOn(ErrorUtility, 'captureError').mockImplementation();
  const Providers = combineComponentsWithPerformanceLogging(Slow, Outer);
  render(<Providers />);
  act(() => jest.advanceTimersByTime(150));

  expect(captureError.mock.calls.map(([message]) => message)).toEqual(reports);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Outer = ({ children }: PropsWithChildren) => <Text>outer {children}</Text>;
const Inner = ({ children }: PropsWithChildren) => <Text>inner {children}</Text>;
const Name = ({ name }: { name: string }) => <Text>{name}</Text>;

function Slow({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    setTimeout(() => setIsReady(true), 150);
  }, []);
  return isReady && children;
}
