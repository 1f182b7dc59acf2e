import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { initializeContext } from './initializeContext';
import { initializeStateContext } from './initializeStateContext';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a hook outside its provider fails and names the context', () => {
  const [, useTenant] = initializeContext<string>('Tenant');
  expect(() => renderHook(useTenant)).toThrow('The requested context (Tenant) is not available.');
});

test('with a default the hook works anywhere, and what needs the provider fails when it is used', () => {
  const [, useDeals] = initializeContext({
    debugName: 'Deals',
    createInitial: ({ throwNotAvailable }) => ({ count: 0, redeem: throwNotAvailable }),
  });
  const { result } = renderHook(useDeals);
  expect(result.current.count).toBe(0);
  expect(result.current.redeem).toThrow(
    'The specific functionality you are trying to access/use on context (Deals) is not available.',
  );
});

test('the owner of a state is told of each change, also to equal values, and not of the start', () => {
  const [useVisit, VisitProvider] = initializeStateContext<{ site: string; lane?: number }>('Visit');
  const told = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => {
    const [kept, keep] = useState({ site: 'north' });
    return (
      <VisitProvider
        initial={kept}
        set={state => {
          told(state);
          keep(state);
        }}
      >
        {children}
      </VisitProvider>
    );
  };
  const { result } = renderHook(useVisit, { wrapper });
  expect(told).not.toHaveBeenCalled();

  const merge = result.current[1];
  act(() => merge({ lane: 2 }));
  act(() => merge({ lane: 2 }));
  expect(result.current).toEqual([{ site: 'north', lane: 2 }, merge]);
  expect(told.mock.calls).toEqual([[{ site: 'north', lane: 2 }], [{ site: 'north', lane: 2 }]]);
});
