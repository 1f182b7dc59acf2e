import { act, renderHook } from '@testing-library/react-native';
import { startTransition } from 'react';
import { useOnChange } from './useOnChange';
import { useOwnedState } from './useOwnedState';

test('what is set for the next owner stays, also where React has put off an update of before', () => {
  const { result, rerender } = renderHook(
    ({ owner }: { owner: string }) => {
      const [value, set] = useOwnedState(owner, '');
      useOnChange(() => set(`${owner}'s`), [owner]);
      return { value, set };
    },
    { initialProps: { owner: 'ann' } },
  );
  act(() => {
    startTransition(() => result.current.set('late'));
    rerender({ owner: 'bob' });
  });
  expect(result.current.value).toBe("bob's");
});
