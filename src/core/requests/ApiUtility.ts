import { Compressor, type EEndpointType, getError, type PlatformError, parseJson } from '@/common';
import { environment } from '@/core/environment/environment';
import type { EHttpMethod } from './EHttpMethod';
import { type HandleRequestError, HttpUtility, type RequestOptions } from './HttpUtility';

export { EEndpointType } from '@/common';

/** A refused request as a value, for callers that expect to be refused. */
export type RequestFailure = {
  [API_REQUEST_FAILED]: true;
  /** The answer as it came. */
  raw: string;
  /** The answer read as JSON, if it was that. */
  parsed?: unknown;
  /** The platform's own error, if the answer held one. */
  known?: PlatformError;
};

export const ApiUtility = {
  /**
   * Calls the platform's server and unpacks its answer. `Answer` is what the caller knows of the resource; an empty
   * answer or `null` gives nothing, and a refused request gives what `handleError` made of it.
   */
  async send<Answer = unknown>(
    method: EHttpMethod,
    endpointType: EEndpointType,
    path: string,
    options: Omit<RequestOptions, 'formUrlEncoded'> = {},
  ): Promise<Answer> {
    const answer = await HttpUtility.send(method, [BASE_URL, endpointType, path].reduce(joinAddress), {
      ...options,
      headers: { ...options.headers, 'Zud-Tenant': environment.tenant.getTenantKeyDangerDoNotCacheThisValue() },
      formUrlEncoded: false,
    });
    const unpacked = Compressor.compressed(answer) ? Compressor.uncompress(answer) : answer;
    return (unpacked ?? undefined) as Answer;
  },

  isError(value: unknown): value is RequestFailure {
    return typeof value === 'object' && value !== null && API_REQUEST_FAILED in value;
  },

  /** A handler that lets a refused request end with a `RequestFailure`, without any report. */
  createHandleError(): HandleRequestError {
    return (_, raw): RequestFailure => {
      const parsed = parseJson(raw);
      return { [API_REQUEST_FAILED]: true, raw, parsed, known: getError(getErrorField(parsed)) };
    };
  },
};

/** No answer of the server can carry a symbol. */
const API_REQUEST_FAILED = Symbol('API_REQUEST_FAILED');

const BASE_URL = environment.api.url;

function joinAddress(base: string, path: string) {
  return base + (base.endsWith('/') || path.startsWith('/') ? '' : '/') + path;
}

function getErrorField(answer: unknown) {
  return typeof answer === 'object' && answer !== null && 'error' in answer ? answer.error : undefined;
}
