import { renderWithTheme } from '@test/renderWithTheme';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { FormComponent, ZudWideFormSubmitButton } from '@/ui';
import { BirthdayFields } from './BirthdayFields';
import { toBirthday } from './birthday';

test('a birthday that was begun is finished or taken back', async () => {
  const user = userEvent.setup();
  renderWithTheme(
    <FormComponent>
      <BirthdayFields defaultValue={toBirthday()} />
      <ZudWideFormSubmitButton label="Done" checkIsDirty={false} />
    </FormComponent>,
  );
  const done = screen.getByRole('button', { name: 'Done' });
  await waitFor(() => expect(done).toBeEnabled());
  await user.type(screen.getByLabelText('Month'), '5');
  await waitFor(() => expect(done).toBeDisabled());
  await user.clear(screen.getByLabelText('Month'));
  await waitFor(() => expect(done).toBeEnabled());
});
