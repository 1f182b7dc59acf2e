import { EkFormValidation } from '@/ui';

/** By what someone is to be looked up; nothing while the text is neither. */
export function parseLookupText(text: string): 'phone' | 'email' | undefined {
  if (EkFormValidation.PHONE_PATTERN.value.test(text)) return 'phone';
  return EkFormValidation.EMAIL_PATTERN.value.test(text) ? 'email' : undefined;
}
