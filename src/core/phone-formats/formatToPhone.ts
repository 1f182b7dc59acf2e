/**
 * "555-010-2345", also while it is typed. The country's own code before ten digits is dropped. A number of another country
 * stays as it is, and forms refuse it: cut to ten digits it would be somebody else's.
 */
export function formatToPhone(text: string | null | undefined): string {
  if (!text) return '';
  const digits = text.replace(/\D/g, '');
  const isForeign = /^\D*\+\D*[^1\D]/.test(text) || /^[^1].{10}/.test(digits);
  if (!digits || isForeign) return text;
  const [, area, exchange, line] =
    /^(\d{1,3})(\d{0,3})(\d{0,4})/.exec(digits.length > 10 ? digits.slice(1) : digits) ?? [];
  return [area, exchange, line].filter(Boolean).join('-');
}
