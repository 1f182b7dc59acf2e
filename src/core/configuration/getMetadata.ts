import { EEndpointType } from '@/common';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';

/** What the server tells the app before anything else. */
export interface MobileAppMetadata {
  flags: ReadonlySet<string>;
  /** The lowest build that the server accepts, as "1.4.2". */
  build?: { minimum?: string };
  auth: { userPoolId: string; clientId: string };
}

export const MAINTENANCE = Symbol('maintenance');

export async function getMetadata(): Promise<MobileAppMetadata | typeof MAINTENANCE> {
  const answer = await ApiUtility.send<(Omit<MobileAppMetadata, 'flags'> & { flags: string[] }) | typeof MAINTENANCE>(
    EHttpMethod.Get,
    EEndpointType.Anonymous,
    'metadata/get-mobile-app',
    { handleError: (status, _, raise) => (status === 503 ? MAINTENANCE : raise()) },
  );
  if (answer === MAINTENANCE) return MAINTENANCE;
  if (!Array.isArray(answer?.flags)) throw new Error('The metadata of the mobile app has no list of flags.');
  return { ...answer, flags: new Set(answer.flags) };
}
