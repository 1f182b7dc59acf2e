import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormCheckbox } from './ZudFormCheckbox';
import { ZudFormSelectInput } from './ZudFormSelectInput';
import { ZudSwitch } from './ZudSwitch';

test('a select takes the item that its list stands on when it is closed with "Done"', async () => {
  const handleChange = jest.fn();
  const items = [
    { label: 'No days', value: 0 },
    { label: 'Seven days', value: 7 },
  ];
  renderWithTheme(
    <FormComponent>
      <ZudFormSelectInput
        name="days"
        label="Pause"
        placeholder="Choose"
        items={items}
        hideNullOption
        handleChange={handleChange}
      />
    </FormComponent>,
  );
  const field = screen.getByRole('combobox', { name: 'Pause' });
  expect(screen.getByText('Choose')).toBeVisible();

  // The list opens on the first item, without a turn of the wheel.
  fireEvent.press(field);
  await act(async () => fireEvent.press(screen.getByText('Done')));
  expect(handleChange.mock.calls).toEqual([[0]]);
  expect(field).toHaveTextContent('No days');
  expect(screen.queryByText('Choose')).toBeNull();
});

test('a checkbox turns by a press unless it is disabled', async () => {
  const onValueChange = jest.fn();
  renderWithTheme(
    <FormComponent>
      <ZudFormCheckbox name="terms" label="Terms" defaultValue onValueChange={onValueChange} />
      <ZudFormCheckbox name="news" label="News" disabled onValueChange={onValueChange} />
    </FormComponent>,
  );
  await act(async () => {});
  fireEvent.press(screen.getByRole('checkbox', { name: 'News' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Terms' }));
  expect(onValueChange.mock.calls).toEqual([[false]]);
  expect(screen.getByRole('checkbox', { name: 'Terms' })).not.toBeChecked();
});

test('a switch only asks: it moves when its status changes, and asks once for each answer', async () => {
  let answer = () => {};
  const onToggle = jest.fn(
    () =>
      new Promise<void>(resolve => {
        answer = resolve;
      }),
  );
  const { rerender } = renderWithTheme(<ZudSwitch leftLabel="UP" rightLabel="DOWN" status onToggle={onToggle} />);
  const press = () => fireEvent.press(screen.getByRole('switch'));
  press();
  press();
  expect(onToggle.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('switch')).toBeChecked();

  await act(async () => answer());
  rerender(<ZudSwitch leftLabel="UP" rightLabel="DOWN" status={false} onToggle={onToggle} />);
  press();
  expect(onToggle).toHaveBeenLastCalledWith(false);
});
