import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudCounter, type ZudCounterProps } from './ZudCounter';
import { ZudFormCounter } from './ZudFormCounter';

const BUTTONS = ['Decrease by 10', 'Decrease', 'Increase', 'Increase by 10'];

test.each([
  ['at the minimum', 0, ['Increase', 'Increase by 10']],
  ['between the bounds', 5, ['Decrease', 'Increase']],
  ['at the maximum', 10, ['Decrease by 10', 'Decrease']],
  ['below the minimum', -3, ['Increase', 'Increase by 10']],
  ['above the maximum', 12, ['Decrease by 10', 'Decrease']],
])('%s only steps that stay within the bounds can be taken', (_, quantity, enabled) => {
  const { onQuantityChange } = renderCounter({ quantity, maxQuantity: 10, largeIncrementAmount: 10 });
  expect(BUTTONS.filter(label => !isDisabled(label))).toEqual(enabled);

  for (const label of enabled) fireEvent.press(screen.getByLabelText(label));
  for (const [next] of onQuantityChange.mock.calls) {
    expect(next).toBeGreaterThanOrEqual(0);
    expect(next).toBeLessThanOrEqual(10);
  }
});

test.each([
  { typed: ['1', '12'], shown: '1', left: '1', reported: [1] },
  { typed: ['5', '5a'], shown: '5', left: '5', reported: [5] },
  { typed: ['007'], shown: '007', left: '7', reported: [7] },
  { typed: ['0'], shown: '0', left: '1', reported: [1] },
  { typed: [''], shown: '', left: '3', reported: [] },
])('$typed typed over 3, between 1 and 10, shows "$shown" and then "$left"', ({ typed, shown, left, reported }) => {
  const { onQuantityChange } = renderCounter({ quantity: 3, minQuantity: 1, maxQuantity: 10 });
  const field = () => screen.getByLabelText('Quantity');
  fireEvent(field(), 'focus');
  for (const text of typed) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe(shown);

  fireEvent(field(), 'blur');
  expect(field().props.value).toBe(left);
  expect(onQuantityChange.mock.calls).toEqual(reported.map(quantity => [quantity]));
});

test('an emptied field counts nothing at once: a button may be pressed before it is left', () => {
  const { onQuantityChange } = renderCounter({ quantity: 12 });
  fireEvent(screen.getByLabelText('Quantity'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Quantity'), '');
  expect(screen.getByLabelText('Quantity').props.value).toBe('');
  expect(onQuantityChange.mock.calls).toEqual([[0]]);
  fireEvent(screen.getByLabelText('Quantity'), 'blur');
  expect(screen.getByLabelText('Quantity').props.value).toBe('0');
});

test('a quantity above the maximum comes down to it when the field is left', () => {
  const { onQuantityChange } = renderCounter({ quantity: 12, maxQuantity: 10 });
  fireEvent(screen.getByLabelText('Quantity'), 'focus');
  fireEvent(screen.getByLabelText('Quantity'), 'blur');
  expect(onQuantityChange.mock.calls).toEqual([[10]]);
});

test('a button pressed while the field has the focus changes what it shows', () => {
  renderCounter({ quantity: 3 });
  fireEvent(screen.getByLabelText('Quantity'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Quantity'), '4');
  fireEvent.press(screen.getByLabelText('Increase'));
  expect(screen.getByLabelText('Quantity').props.value).toBe('5');
});

test('in a form it starts at the minimum and shows the broken rule', async () => {
  renderWithTheme(
    <FormComponent>
      <ZudFormCounter name="washes" label="Washes" minQuantity={1} rules={{ max: { value: 1, message: 'One only' } }} />
    </FormComponent>,
  );
  expect(screen.getByLabelText('Washes').props.value).toBe('1');
  await act(async () => fireEvent.press(screen.getByLabelText('Increase Washes')));
  expect(await screen.findByText('One only')).toBeVisible();
});

const isDisabled = (label: string) => screen.getByLabelText(label).props.accessibilityState?.disabled === true;

function renderCounter(props: Partial<ZudCounterProps>) {
  const onQuantityChange = jest.fn();
  renderWithTheme(<CounterWithState {...props} onQuantityChange={onQuantityChange} />);
  return { onQuantityChange };
}

function CounterWithState({ quantity: initial, onQuantityChange, ...props }: ZudCounterProps) {
  const [quantity, setQuantity] = useState(initial);
  return (
    <ZudCounter
      {...props}
      quantity={quantity}
      onQuantityChange={next => {
        setQuantity(next);
        onQuantityChange(next);
      }}
    />
  );
}
