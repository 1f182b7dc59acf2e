import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { ModalContext } from '@/core';
import { useAction } from './useAction';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a second press does nothing while the first is at work; a failure is shown and the button works again', async () => {
  const showError = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <ModalContext value={{ ...use(ModalContext), showError }}>{children}</ModalContext>
  );
  const payments: { reject: (error: Error) => void }[] = [];
  const pay = () => new Promise((_, reject) => payments.push({ reject }));
  const { result } = renderHook(() => useAction(pay, 'You have not been charged.'), { wrapper });

  act(() => {
    result.current.run();
    result.current.run();
  });
  expect(payments).toHaveLength(1);
  expect(result.current.isBusy).toBe(true);

  await act(async () => payments[0]?.reject(new Error('Declined')));
  expect(showError).toHaveBeenCalledWith('You have not been charged.');
  expect(result.current.isBusy).toBe(false);
  act(() => void result.current.run());
  expect(payments).toHaveLength(2);
});
