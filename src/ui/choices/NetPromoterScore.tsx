import { type FieldBinding, useFormField } from '@/ui/form/useFormField';
import { NetPromotorScoreInput } from './NetPromotorScoreInput';

type NetPromoterScoreProps = FieldBinding<number>;

export function NetPromoterScore({ name, defaultValue, rules }: NetPromoterScoreProps) {
  const { value, onChange } = useFormField({ name, rules, defaultValue: defaultValue ?? null });

  return <NetPromotorScoreInput value={value} onChange={onChange} />;
}
