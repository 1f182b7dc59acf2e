/** Tenants type these addresses by hand: without its scheme one would open nothing. */
export function isWebAddress(address?: string | null): address is string {
  return /https?:\/\//.test(address ?? '');
}
