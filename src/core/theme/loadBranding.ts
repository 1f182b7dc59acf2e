import { EEndpointType } from '@/common';
import { wait } from '@/core/errors/wait';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EarlyRequest } from '@/core/requests/EarlyRequest';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { ValidatedCacheService } from '@/core/storage/ValidatedCacheService';
import type { BrandingAndAttendantMode } from './Branding';

type GetBranding = Parameters<typeof ValidatedCacheService.getOrValidate<BrandingAndAttendantMode>>[0]['getValue'];

const early = new EarlyRequest<BrandingAndAttendantMode | undefined>();

/**
 * Asks for the branding beside the gates that stand before it, so that the start waits for both at once. A refusal is
 * no news here: during maintenance everything is refused. `loadBranding` then asks again.
 */
export function requestBrandingEarly() {
  early.start(() => validate(validation => request(validation, ApiUtility.createHandleError())).catch(() => undefined));
}

/** The branding that was asked for early, else that of up to three requests. */
export async function loadBranding() {
  return (await early.take()) ?? validate(requestPersistently);
}

async function validate(getValue: GetBranding) {
  const branding = await ValidatedCacheService.getOrValidate({ key: 'BRANDING_AND_ATTENDANT_MODE_DATA', getValue });
  if (!branding) throw new Error('The branding is empty.');
  return branding;
}

const requestPersistently: GetBranding = async validation => {
  for (const seconds of [2, 4]) {
    try {
      return await request(validation);
    } catch {
      // Reported with the request.
      await wait(seconds * 1000);
    }
  }
  return request(validation);
};

function request(
  validation: Parameters<GetBranding>[0],
  handleError?: ReturnType<typeof ApiUtility.createHandleError>,
): ReturnType<GetBranding> {
  return ApiUtility.send(EHttpMethod.Post, EEndpointType.Anonymous, 'branding/get-branding-and-attendant-mode-data', {
    body: { validate: validation },
    handleError,
  });
}
