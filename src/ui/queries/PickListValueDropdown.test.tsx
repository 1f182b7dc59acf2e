import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Button } from 'react-native';
import { EPicklistId } from '@/common';
import { ApiContext } from '@/core';
import { PickListValueDropdown } from './PickListValueDropdown';

const REASONS = [
  { id: 4, value: 'Bank deposit', key: 'BANK' },
  { id: 7, value: 'Something else', key: 'OTHER' },
];

function Form({ children }: PropsWithChildren) {
  const form = useForm();
  return (
    <ApiContext value={{ ...use(ApiContext), post: async () => REASONS as never }}>
      <FormProvider {...form}>{children}</FormProvider>
      <Button title="Save" onPress={form.handleSubmit(() => {})} />
      {REASONS.map(({ id, key }) => (
        <Button key={id} title={`Choose ${key}`} onPress={() => form.setValue('reason', id)} />
      ))}
    </ApiContext>
  );
}

const dropdown = (
  <PickListValueDropdown
    inputName="reason"
    label="Reason"
    picklistId={EPicklistId.CashWithdrawalReasons}
    required="Please select a reason"
    otherOptionTextInputConfig={{ name: 'otherReason', label: 'Other reason' }}
  />
);

test('the answer "other" asks for a text, the others do not', async () => {
  renderWithTheme(<Form>{dropdown}</Form>);
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByText('Choose OTHER')));
  expect(screen.getByText('Something else')).toBeVisible();
  expect(screen.getByLabelText('Other reason')).toBeVisible();

  await act(async () => fireEvent.press(screen.getByText('Choose BANK')));
  expect(screen.getByText('Bank deposit')).toBeVisible();
  expect(screen.queryByLabelText('Other reason')).toBeNull();
});

test('a required choice is asked for in the given words', async () => {
  renderWithTheme(<Form>{dropdown}</Form>);
  await act(async () => fireEvent.press(screen.getByText('Save')));
  expect(screen.getByText('Please select a reason')).toBeVisible();
});
