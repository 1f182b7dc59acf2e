/** "555-010-2345", also while it is typed. A country code before ten digits is dropped. */
export function formatToPhone(text: string | null | undefined): string {
  if (!text) return '';
  const digits = text.replace(/\D/g, '');
  if (!digits) return text;
  const [, area, exchange, line] =
    /^(\d{1,3})(\d{0,3})(\d{0,4})/.exec(digits.length > 10 ? digits.slice(1) : digits) ?? [];
  return [area, exchange, line].filter(Boolean).join('-');
}
