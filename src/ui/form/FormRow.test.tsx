import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useFormContext } from 'react-hook-form';
import { Button, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { FormComponent } from './FormComponent';
import { FormRow } from './FormRow';

test('a row puts its children in their places and shows the last of those that have one place', () => {
  const draw = (hasIcon: boolean) => (
    <FormComponent>
      <FormRow>
        <FormRow.HelpText>{'Hint'}</FormRow.HelpText>
        <FormRow.GroupLabel>{'Old label'}</FormRow.GroupLabel>
        <FormRow.GroupLabel>{'New label'}</FormRow.GroupLabel>
        {hasIcon && <FormRow.Icon name="car" />}
        <FormRow.Checkbox name="optIn" label="Opt in" />
        <FormRow.Input name="make" label="Make" />
        {null}
        <FormRow.Input name="model" label="Model" />
        <View accessibilityLabel="Other" />
      </FormRow>
    </FormComponent>
  );
  const { rerender } = renderWithTheme(draw(true));
  const order = screen.getAllByText(/Hint|label/).map(text => text.props.children);

  expect(order).toEqual(['New label', 'Hint']);
  expect(screen.getAllByTestId(TEST_IDS.FormRow_View_Input)).toHaveLength(2);
  expect(screen.getAllByTestId(TEST_IDS.FormRow_View_Icon)).toHaveLength(2);
  expect(screen.getByLabelText('Other')).toBeVisible();

  rerender(draw(false));
  expect(screen.getAllByTestId(TEST_IDS.FormRow_View_Icon)).toHaveLength(1);
});

test('what is chosen is sent', async () => {
  const onSend = jest.fn();
  const letters = ['a', 'b', 'c'].map(value => ({ label: `Letter ${value}`, value }));
  const numbers = [1, 2].map(value => ({ label: `Number ${value}`, value }));
  renderWithTheme(
    <FormComponent>
      <FormRow>
        <FormRow.Checkboxes name="letters" items={letters} />
        <FormRow.RadioButtons name="number" items={numbers} rules={{ required: 'Pick a number' }} />
        <FormRow.NetPromoterScore name="score" />
        <FormRow.Switch name="on" label="On" />
      </FormRow>
      <SendButton onSend={onSend} />
    </FormComponent>,
  );
  const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));

  await press('Send');
  expect(await screen.findByText('Pick a number')).toBeVisible();

  for (const label of ['Letter b', 'Letter a', 'Letter c', 'Letter b', 'Number 2', '0']) await press(label);
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await press('Send');
  expect(onSend.mock.calls[0]?.[0]).toEqual({ letters: ['a', 'c'], number: 2, score: 0, on: true });
});

function SendButton({ onSend }: { onSend: (values: object) => void }) {
  const { handleSubmit } = useFormContext();
  return <Button title="Send" accessibilityLabel="Send" onPress={handleSubmit(onSend)} />;
}
