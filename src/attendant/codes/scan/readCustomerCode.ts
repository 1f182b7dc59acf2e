import { parseJson, serverNow, toDate } from '@/common';

/** What the customer app writes into the code by which its user can be known. */
interface UserTemporaryAuthQRCode {
  userId: string;
  token: string;
  expires: string | number;
  permissions: unknown;
}

export function isUserTemporaryAuthQRCode(value: unknown): value is UserTemporaryAuthQRCode {
  return isRecord(value) && ['userId', 'token', 'expires', 'permissions'].every(field => field in value);
}

/** Nothing for any other code, and a customer's code that can't be trusted any more has no user. */
export function readCustomerCode(text: string, now = new Date(serverNow())): { userId?: string } | undefined {
  const value = parseJson(text);
  if (!isRecord(value) || !('userId' in value)) return undefined;
  if (!value.token) return {};
  if (!isUserTemporaryAuthQRCode(value)) return undefined;
  return toTime(value.expires) < now.getTime() ? {} : { userId: value.userId };
}

/** In milliseconds, also for a moment that is told in seconds. */
function toTime(moment: string | number) {
  const count = Number(moment);
  if (!count) return toDate(moment).getTime();
  return count < 100_000_000_000 ? count * 1000 : count;
}

/** A token is nobody's business but the server's. */
export function getShownCode(text: string) {
  const value = parseJson(text);
  return isRecord(value) && 'userId' in value ? undefined : text;
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
