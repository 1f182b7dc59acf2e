import { act, renderHook } from '@testing-library/react-native';
import { useOneAtATime } from './useOneAtATime';

test('a failure reaches the caller, ends the wait and leaves out what would follow', async () => {
  const { result } = renderHook(useOneAtATime);
  const whenDone = jest.fn();
  const declined = async () => {
    throw new Error('Declined');
  };

  await act(() => expect(result.current.run(declined, whenDone)).rejects.toThrow('Declined'));
  expect(result.current.isBusy).toBe(false);
  expect(whenDone).not.toHaveBeenCalled();

  await act(() => result.current.run(() => {}, whenDone));
  expect(whenDone).toHaveBeenCalledTimes(1);
});
