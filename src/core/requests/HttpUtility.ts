import { Platform } from 'react-native';
import { noteServerTime } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { maskText } from '@/core/errors/maskSecrets';
import { EOperationType } from '@/core/errors/operations';
import { callInTime } from '@/sdk/network';
import { ConnectionError } from './ConnectionError';
import type { EHttpMethod } from './EHttpMethod';
import { HttpError } from './HttpError';

/**
 * Decides what a refused request comes to: what it returns is the request's result. `raise` reports the refusal and
 * raises it, as happens without a handler.
 */
export type HandleRequestError = (status: number, responseText: string, raise: () => never) => unknown;

export type RequestOptions = {
  /** Only a record or a list is sent. */
  body?: unknown;
  headers?: Record<string, string>;
  formUrlEncoded?: boolean;
  handleError?: HandleRequestError;
};

export const HttpUtility = {
  /** The parsed answer, or nothing for an empty one. */
  send(method: EHttpMethod, url: string, options: RequestOptions = {}): Promise<unknown> {
    return ErrorUtility.watchError(() => exchange(method, url, options), {
      operation: { type: EOperationType.Http, method, url },
    });
  },
};

async function exchange(method: EHttpMethod, url: string, options: RequestOptions): Promise<unknown> {
  const body = writeBody(options);
  const { status, text } = await request(method, url, body, options);

  if (status >= 200 && status <= 299) return text ? parseAnswer(text, url, body) : undefined;

  const address = maskText(url);
  const optionsForSentry = {
    fingerprint: ['GENERIC_HTTP_REQUEST_FAILURE', address, String(status)],
    extra: { url, request: body, response: text },
  };
  if (GATEWAY_GAVE_UP.includes(status)) {
    return ErrorUtility.throwError(new ConnectionError(`A gateway answered ${status}.`), { optionsForSentry });
  }
  const raise = () => ErrorUtility.throwError(new HttpError(address, status), { optionsForSentry });
  return options.handleError ? options.handleError(status, text, raise) : raise();
}

/** What stands between the app and the server answers these in its place: whether the server did its work stays open. */
const GATEWAY_GAVE_UP = [502, 504];

async function request(method: EHttpMethod, url: string, body: string | undefined, options: RequestOptions) {
  const contentType = options.formUrlEncoded ? 'application/x-www-form-urlencoded' : 'application/json';
  const headers = { 'Content-Type': contentType, ...ALWAYS_ASKED, ...options.headers };
  const ask = async (signal: AbortSignal) => {
    const askedAt = Date.now();
    // A browser would else let it wait for an earlier request to the same address: that for the customer before.
    const response = await fetch(url, { method, headers, body, signal, cache: 'reload' });
    noteServerTime(response.headers.get('date'), askedAt);
    return { status: response.status, text: await response.text() };
  };
  try {
    return await callInTime(ask, { bodyLength: body?.length });
  } catch (error) {
    return ErrorUtility.throwError(new ConnectionError(error), { optionsForSentry: { extra: { url, body } } });
  }
}

/**
 * A phone would else take the answer from its own store, which may hold that for the customer before. Browsers have
 * `cache` for it, and would send this only to servers that allow it.
 */
const ALWAYS_ASKED = Platform.OS !== 'web' && { 'Cache-Control': 'no-cache' };

function parseAnswer(text: string, url: string, body: string | undefined): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // Half of the server's answer, or what a hotel's network says in its place.
    return ErrorUtility.throwError(new ConnectionError(error), {
      optionsForSentry: { extra: { url, request: body, response: text } },
    });
  }
}

function writeBody({ body, formUrlEncoded }: RequestOptions) {
  if (typeof body !== 'object' || body === null) return undefined;
  if (!formUrlEncoded) return JSON.stringify(body);
  return Object.entries(body)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
}
