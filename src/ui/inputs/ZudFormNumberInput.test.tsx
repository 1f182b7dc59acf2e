import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormNumberInput } from './ZudFormNumberInput';

test('a text that is no whole number stays to be corrected, and only numbers are reported', async () => {
  const onChange = jest.fn();
  renderWithTheme(
    <FormComponent>
      <ZudFormNumberInput name="count" label="Count" onChange={onChange} />
    </FormComponent>,
  );
  const field = () => screen.getByLabelText('Count');

  fireEvent.changeText(field(), '1,');
  expect(field().props.value).toBe('1,');
  expect(await screen.findByText('Must be a number')).toBeVisible();

  fireEvent.changeText(field(), '1000');
  await waitFor(() => expect(screen.queryByText('Must be a number')).not.toBeOnTheScreen());
  expect(onChange.mock.calls).toEqual([[1000]]);
});
