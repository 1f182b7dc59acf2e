import { NetPromotorScoreInput } from './NetPromotorScoreInput';
import { type FormFieldProps, useFormField } from './useFormField';

export type NetPromoterScoreProps = Pick<FormFieldProps<number>, 'name' | 'defaultValue' | 'rules'>;

export function NetPromoterScore({ name, defaultValue, rules }: NetPromoterScoreProps) {
  const { value, onChange } = useFormField(
    { name, rules, defaultValue, watchDefaultValue: false },
    defaultValue ?? null,
  );

  return <NetPromotorScoreInput value={value} onChange={onChange} />;
}
