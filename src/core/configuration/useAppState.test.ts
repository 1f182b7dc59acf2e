import { renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AppState } from 'react-native';
import { useAppState } from './useAppState';

test('the app is seen to be in front, though it came there during its first rendering', () => {
  AppState.currentState = 'inactive';
  const { result } = renderHook(() => {
    useLayoutEffect(() => {
      AppState.currentState = 'active';
    }, []);
    return useAppState();
  });
  expect(result.current).toEqual({ currentState: 'active', previousState: 'inactive' });
});
