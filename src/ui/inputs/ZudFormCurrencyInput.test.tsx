import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useFormContext, useWatch } from 'react-hook-form';
import { Button, Text } from 'react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormCurrencyInput, type ZudFormCurrencyInputProps } from './ZudFormCurrencyInput';

const NOT_VALID = 'Must be a valid currency amount';
const TOO_MUCH = 'At most $500.00';

describe('what is typed over an amount of 1 dollar is sent as it is shown, or not at all', () => {
  test.each([
    ['12', { sent: 12 }],
    ['12.5', { sent: 12.5 }],
    ['12.50', { sent: 12.5 }],
    ['12,5', { sent: 12.5 }],
    ['.07', { sent: 0.07 }],
    ['007', { sent: 7 }],
    ['', { sent: null }],
    ['12.', { error: NOT_VALID }],
    ['12.345', { error: NOT_VALID }],
    ['1,000', { error: NOT_VALID }],
    ['1 000', { error: NOT_VALID }],
    ['-1', { error: NOT_VALID }],
    ['1e2', { error: NOT_VALID }],
    ['$5', { error: NOT_VALID }],
    ['99999999999999999.99', { error: NOT_VALID }],
    ['500.01', { error: TOO_MUCH }],
  ])('"%s"', async (text, { sent, error }: { sent?: number | null; error?: string }) => {
    const onChange = jest.fn();
    const { send, field } = renderInForm({ rules: { max: { value: 500, message: TOO_MUCH } }, onChange });
    fireEvent.changeText(field(), '1');
    fireEvent.changeText(field(), text);

    expect(field().props.value).toBe(text);
    expect(await send()).toEqual(error ? undefined : { amount: sent });
    if (error) expect(await screen.findByText(error)).toBeVisible();
    // An amount above the maximum is one all the same.
    expect(onChange).toHaveBeenLastCalledWith(error === TOO_MUCH ? 500.01 : (sent ?? 1));
  });
});

test('a text that is no amount counts as one for "required", and the message goes once it is mended', async () => {
  const { send, field } = renderInForm({ rules: { required: 'Required' } });

  fireEvent.changeText(field(), 'x');
  expect(await screen.findByText(NOT_VALID)).toBeVisible();
  fireEvent.changeText(field(), '');
  expect(await screen.findByText('Required')).toBeVisible();
  fireEvent.changeText(field(), '3');

  expect(await send()).toEqual({ amount: 3 });
  expect(screen.queryByText(/Required|valid/)).toBeNull();
});

test('while the text is no amount the form holds the last one that was', async () => {
  const { field } = renderInForm({});
  const held = ['1', '1.', '1.5', '1.567', 'x', ''].map(text => {
    fireEvent.changeText(field(), text);
    return screen.getByTestId('held').props.children;
  });
  expect(held).toEqual(['1', '1', '1.5', '1.5', '1.5', 'null']);
});

test('a value set from outside replaces the text, also one that was no amount', async () => {
  const { field, rerender } = renderInForm({ defaultValue: 12.5 });
  expect(field().props.value).toBe('12.5');

  fireEvent.changeText(field(), '8..');
  fireEvent.press(screen.getByText('Clear'));
  expect(field().props.value).toBe('');

  await rerender({ defaultValue: 3 });
  expect(field().props.value).toBe('3');
});

function renderInForm(props: Partial<ZudFormCurrencyInputProps>) {
  const onSend = jest.fn();
  const draw = (changed?: Partial<ZudFormCurrencyInputProps>) => (
    <FormComponent>
      <ZudFormCurrencyInput name="amount" label="Amount" {...props} {...changed} />
      <FormButtons onSend={onSend} />
    </FormComponent>
  );
  const { rerender } = renderWithTheme(draw());

  return {
    field: () => screen.getByLabelText('Amount'),
    rerender: (changed: Partial<ZudFormCurrencyInputProps>) => act(async () => rerender(draw(changed))),
    /** Gives what went out. */
    send: async () => {
      // The form checks what was typed.
      await act(async () => {});
      await act(async () => fireEvent.press(screen.getByText('Send')));
      return onSend.mock.lastCall?.[0];
    },
  };
}

function FormButtons({ onSend }: { onSend: (values: object) => void }) {
  const { handleSubmit, setValue } = useFormContext();
  const amount = useWatch({ name: 'amount' });
  return (
    <>
      {/* Sends whether or not the form looks valid, as a submit key does. */}
      <Button title="Send" onPress={handleSubmit(onSend)} />
      <Text testID="held">{String(amount)}</Text>
      <Button title="Clear" onPress={() => setValue('amount', null)} />
    </>
  );
}
