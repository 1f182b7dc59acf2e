import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormDatePicker, type ZudFormDatePickerProps } from './ZudFormDatePicker';

const formatDate = (date: Date) => `day ${date.getDate()}`;

test('a confirmed date is taken, a dismissed dialog changes nothing', async () => {
  const onChange = jest.fn();
  const draw = () => (
    <FormComponent>
      {/* The default is made anew at each render, as callers do. */}
      <Picker defaultValue={new Date(2024, 4, 10)} onChange={onChange} />
    </FormComponent>
  );
  const { rerender } = renderWithTheme(draw());
  fireEvent.press(screen.getByLabelText('Send Date, day 10'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.queryByText('Done')).toBeNull();

  fireEvent.press(screen.getByLabelText('Send Date, day 10'));
  const timestamp = new Date(2024, 4, 12).getTime();
  fireEvent(screen.getByLabelText('Send Date'), 'change', { nativeEvent: { timestamp } });
  await act(async () => fireEvent.press(screen.getByText('Done')));
  rerender(draw());

  expect(onChange.mock.calls).toEqual([[new Date(2024, 4, 12)]]);
  expect(screen.getByText('day 12')).toBeVisible();
});

test('without a default it starts today; disabled, it does not open', () => {
  renderWithTheme(
    <FormComponent>
      <Picker rules={{ disabled: true }} />
    </FormComponent>,
  );
  fireEvent.press(screen.getByText(formatDate(new Date())));
  expect(screen.queryByText('Done')).toBeNull();
});

const Picker = (props: Partial<ZudFormDatePickerProps>) => (
  <ZudFormDatePicker name="date" label="Send Date" formatDate={formatDate} {...props} />
);
