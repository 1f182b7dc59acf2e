import { parseJson } from '@/common';

/** What the customer app writes into the code by which its user can be known. */
interface UserTemporaryAuthQRCode {
  userId: string;
}

export function isUserTemporaryAuthQRCode(value: unknown): value is UserTemporaryAuthQRCode {
  return isRecord(value) && ['userId', 'token', 'expires', 'permissions'].every(field => field in value);
}

/** Nothing for any other code. Customers wait in a queue with theirs open, so its age doesn't matter. */
export function readCustomerCode(text: string) {
  const value = parseJson(text);
  return isUserTemporaryAuthQRCode(value) ? value : undefined;
}

/** A token is nobody's business but the server's. */
export function getShownCode(text: string) {
  const value = parseJson(text);
  return isRecord(value) && 'userId' in value ? undefined : text;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
