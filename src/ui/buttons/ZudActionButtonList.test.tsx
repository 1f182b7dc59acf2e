import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormTextInput } from '@/ui/inputs/ZudFormTextInput';
import type { ZudAction } from './ZudAction';
import { ZudActionButtonList } from './ZudActionButtonList';

test('hidden actions are left out, the others keep their order', () => {
  renderWithTheme(
    <ZudActionButtonList actions={[{ label: 'Pay' }, { label: 'Refund', hide: true }, { label: 'Cancel' }]} />,
  );
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(['Pay', 'Cancel']);
});

test.each<[string, Partial<ZudAction>, string, boolean]>([
  ['needs a change', {}, 'Ann', false],
  ['takes a change', {}, 'Bob', true],
  ['takes an untouched form when told so', { submitButtonConfig: { checkIsDirty: false } }, 'Ann', true],
  ['refuses what the rules refuse', {}, '', false],
  ['can be off by itself', { disabled: true }, 'Bob', false],
  [
    'heeds its own settings before those of the action',
    { disabled: true, submitButtonConfig: { disabled: false } },
    'Bob',
    true,
  ],
])('a submit action %s', async (_, action, name, isEnabled) => {
  const submitFormAction = jest.fn();
  const submitButtonConfig = { submitFormAction, ...action.submitButtonConfig };
  renderWithTheme(
    <FormComponent>
      <ZudFormTextInput name="name" label="Name" defaultValue="Ann" rules={{ required: true }} />
      <ZudActionButtonList actions={[{ label: 'Save', ...action, submitButtonConfig }]} />
    </FormComponent>,
  );
  await act(async () => fireEvent.changeText(screen.getByLabelText('Name'), name));
  await act(async () => void fireEvent.press(screen.getByText('Save')));
  expect(submitFormAction).toHaveBeenCalledTimes(isEnabled ? 1 : 0);
});
