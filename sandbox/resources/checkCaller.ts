import type { SandboxPerson } from '@sandbox/data/people';
import { EAuthRole, EEndpointType, EErrorIdInternal } from '@/common';
import { Refusal } from './Refusal';

/** Refuses a call without its tenant, or for an audience that the caller does not belong to. */
export function checkCaller(path: string, tenant: string | undefined, person: SandboxPerson | undefined) {
  if (!tenant) throw new Refusal('BAD_REQUEST', 'The header "Zud-Tenant" names no tenant.');

  const audience = path.split('/')[0] ?? '';
  if (audience === EEndpointType.Anonymous) return;
  if (!person) throw new Refusal(EErrorIdInternal.Unauthorized, 'Nobody is signed in.', 401);

  const roles = path === RECEIPT_BY_TEXT ? undefined : STAFF_AUDIENCES[audience];
  if (roles && !person.groups.some(group => roles.includes(group))) {
    throw new Refusal(EErrorIdInternal.Forbidden, `${person.name} may not make calls for "${audience}".`, 403);
  }
}

/** Customers text themselves the receipt of a gift card by it. */
const RECEIPT_BY_TEXT = 'attendant/twilio-sms-message/send-sms-message';

const STAFF_AUDIENCES: Partial<Record<string, EAuthRole[]>> = {
  [EEndpointType.Attendant]: [EAuthRole.Attendant, EAuthRole.SiteLead, EAuthRole.Csr, EAuthRole.Admin],
  [EEndpointType.SiteLead]: [EAuthRole.SiteLead, EAuthRole.Csr, EAuthRole.Admin],
  [EEndpointType.Csr]: [EAuthRole.Csr, EAuthRole.Admin],
  [EEndpointType.Admin]: [EAuthRole.Admin],
  [EEndpointType.FleetAdmin]: [EAuthRole.Fleet, EAuthRole.Admin],
  [EEndpointType.Maintenance]: [EAuthRole.Maintenance, EAuthRole.Admin],
};
