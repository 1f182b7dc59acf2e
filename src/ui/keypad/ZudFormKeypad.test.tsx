import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormKeypad, type ZudKeypadSubmitResult } from './ZudFormKeypad';

test('the last digit submits, once; a refused PIN is emptied and its message stays until the next digit', async () => {
  const { press, onSubmit, answer } = renderKeypad();
  await press('1', '2', 'Delete', '3', '4', '5');
  expect(onSubmit.mock.calls).toEqual([['1345']]);

  await press('6', 'Delete');
  expect(screen.getByLabelText('4 of 4 digits entered')).toBeVisible();

  await answer({ success: false, errorMessage: 'Wrong PIN' });
  expect(screen.getByLabelText('0 of 4 digits entered')).toBeVisible();
  expect(screen.getByText('Wrong PIN')).toBeVisible();

  await press('Delete', '9');
  expect(screen.queryByText('Wrong PIN')).toBeNull();
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('an accepted PIN stays, and can be changed and submitted again', async () => {
  const { press, onSubmit, answer } = renderKeypad();
  await press('1', '2', '3', '4');
  await answer({ success: true });
  await press('5', 'Delete', '0');
  expect(onSubmit.mock.calls).toEqual([['1234'], ['1230']]);
});

function renderKeypad() {
  let resolve: (result: ZudKeypadSubmitResult) => void = () => {};
  const onSubmit = jest.fn(
    (_pin: string) =>
      new Promise<ZudKeypadSubmitResult>(settle => {
        resolve = settle;
      }),
  );
  renderWithTheme(
    <FormComponent>
      <ZudFormKeypad name="pin" nodeLength={4} onSubmit={onSubmit} />
    </FormComponent>,
  );
  return {
    onSubmit,
    answer: (result: ZudKeypadSubmitResult) => act(async () => resolve(result)),
    press: async (...keys: string[]) => {
      for (const key of keys) await act(async () => fireEvent.press(screen.getByLabelText(key)));
    },
  };
}
