import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useFormContext } from 'react-hook-form';
import { TextInput } from 'react-native';
import { ZudFormTextInput } from '@/ui/inputs/ZudFormTextInput';
import { FormComponent } from './FormComponent';
import { useFormComponentSubmit } from './useFormComponentSubmit';

test('the values typed so far outlive the form', () => {
  const keep = jest.fn();
  const { unmount } = renderWithTheme(
    <FormComponent setValuesOnUnMount={keep} shouldUnregister>
      <ZudFormTextInput name="note" label="Note" />
    </FormComponent>,
  );
  fireEvent.changeText(screen.getByLabelText('Note'), 'half a sen');
  unmount();
  expect(keep.mock.calls).toEqual([[{ note: 'half a sen' }]]);
});

test("the keyboard's own key closes the keyboard once the next field has the focus, which keeps it open", () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  jest.spyOn(TextInput.prototype, 'focus').mockImplementation(() => void calls.push('focus'));
  jest.spyOn(TextInput.prototype, 'blur').mockImplementation(() => void calls.push('blur'));
  renderWithTheme(
    <FormComponent>
      <Names />
    </FormComponent>,
  );

  fireEvent(screen.getByLabelText('First'), 'submitEditing');
  jest.runAllTimers();
  expect(calls).toEqual(['focus', 'blur']);
  jest.useRealTimers();
});

test.each([
  ['its own message', new Error('Invalid code'), 'Please try another code.', 'Invalid code'],
  ['the default message', 'no error', 'Please try another code.', 'Please try another code.'],
  ['the general message', 'no error', undefined, "We've encountered an error. Please contact support."],
])('a submit that fails shows %s', async (_, failure, defaultErrorMessage, shown) => {
  const showError = jest.fn();
  const submitAction = jest.fn().mockRejectedValue(failure);
  const { result } = renderHook(() => useFormComponentSubmit({ submitAction, defaultErrorMessage, showError }));
  const operations = { setError: () => {} };

  let submission: Promise<void> | undefined;
  act(() => {
    submission = result.current.handleSubmit({ code: 'x' }, operations);
  });
  expect(result.current.loading).toBe(true);
  await act(() => submission as Promise<void>);

  expect(result.current.loading).toBe(false);
  expect(submitAction).toHaveBeenCalledWith({ code: 'x' }, operations);
  expect(showError.mock.calls).toEqual([[shown]]);
});

function Names() {
  const { setFocus } = useFormContext();
  return (
    <>
      <ZudFormTextInput name="first" label="First" handleInputSubmit={() => setFocus('last')} />
      <ZudFormTextInput name="last" label="Last" />
    </>
  );
}
