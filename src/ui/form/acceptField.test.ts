import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { acceptField } from './acceptField';

test('a form opens again with the field that has closed it', async () => {
  const { result } = renderHook(() => {
    const form = useForm({ defaultValues: { phone: '6085550199' } });
    return { form, isValid: form.formState.isValid };
  });
  // The form looks at its fields first.
  await act(async () => {});
  await act(async () => result.current.form.setError('phone', { message: 'Being checked' }));
  expect(result.current.isValid).toBe(false);
  await act(async () => acceptField(result.current.form, 'phone'));
  expect(result.current.isValid).toBe(true);
});
