import type { SandboxData } from '@sandbox/data/createData';
import { nextId } from '@sandbox/data/nextId';
import { found } from '@sandbox/resources/Refusal';
import { ECodeType, EMobileUserActivityStatusId, EResponseType, type EWashTypeServices } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { CodeAnswer } from '@/features/wash-checkout/CheckoutAnswer';

/** A wash that a customer bought or redeemed, from the moment it has a code. Queries read these as a table. */
export type SandboxActivity = {
  id: number;
  external_id__c: string;
  createddate: string;
  /** Paid until the code is used. */
  status_id: EMobileUserActivityStatusId;
  status_modified: string;
  mobile_user__r__external_id__c: string;
  dunbrisk_location__r__external_id__c: string;
  service__c: EWashTypeServices;
  code: WashCode;
  washTypeId: number;
  addOns: AddOn[];
  vehicleId: number | null;
  /** In cents. */
  tip_amount: number;
  /** Off for a wash that the customer's plan has paid for. */
  pay_per_service__c: boolean;
  /** The washes from the customer's wallet that were spent on it. They are free again once it is void. */
  stored_wash_id: number | null;
  remoteWashId: number | null;
  /** The staff member who sold it. */
  attendantId: string | null;
};

interface Wash {
  userId: string;
  /** The external id of the site. */
  locationId: string;
  washTypeId: number;
  addOns?: AddOn[];
  vehicleId?: number | null;
  /** In cents. */
  tip?: number;
  invoiceId?: string | null;
  isMemberWash?: boolean;
  storedWashId?: number | null;
  remoteWashId?: number | null;
  attendantId?: string;
}

/** Gives a wash its code, or nothing when the site has no codes left. */
export function issueCode(data: SandboxData, wash: Wash): SandboxActivity | undefined {
  const site = data.sites.find(({ external_id__c }) => external_id__c === wash.locationId);
  const washType = data.washTypes.find(({ id }) => id === wash.washTypeId);
  if (!site || !washType) throw new Error(`Wash ${wash.washTypeId} isn't sold at "${wash.locationId}".`);

  const bucket = site.code_bucket_id__c ?? 0;
  if (!data.codesLeft[bucket]) return undefined;
  data.codesLeft[bucket] -= 1;

  const id = nextId(data.activities);
  const now = new Date().toISOString();
  const { name, display_name, service__c, price__c } = washType;
  const activity: SandboxActivity = {
    id,
    external_id__c: `activity-${id}`,
    createddate: now,
    status_id: EMobileUserActivityStatusId.Paid,
    status_modified: now,
    mobile_user__r__external_id__c: wash.userId,
    dunbrisk_location__r__external_id__c: wash.locationId,
    service__c,
    code: {
      external_id__c: `code-${id}`,
      // What has to be typed is short.
      name: String(site.code_type__c === ECodeType.Text ? 482_900 + id : 880_104_000_000 + id),
      scan_code_override: null,
      is_dynamic_code: false,
      wash_type: { name, display_name, service__c, price__c },
      createddate: now,
      stripe_invoice_id: wash.invoiceId ?? null,
    },
    washTypeId: wash.washTypeId,
    addOns: wash.addOns ?? [],
    vehicleId: wash.vehicleId ?? null,
    tip_amount: wash.tip ?? 0,
    pay_per_service__c: !wash.isMemberWash,
    stored_wash_id: wash.storedWashId ?? null,
    remoteWashId: wash.remoteWashId ?? null,
    attendantId: wash.attendantId ?? null,
  };
  data.activities.push(activity);
  return activity;
}

/** A checkout's answer of the type "code". */
export function describeCheckoutCode({ code, addOns, remoteWashId, ...activity }: SandboxActivity): CodeAnswer {
  const { external_id__c, tip_amount, pay_per_service__c, stored_wash_id } = activity;
  return {
    type: EResponseType.Code,
    code,
    addOns,
    userActivity: { external_id__c, tip_amount, pay_per_service__c, stored_wash_id },
    remoteWashId,
  };
}

/** The activity that a code belongs to: the customer's own, or for staff, who name nobody, anybody's. */
export function findActivity(
  { activities }: SandboxData,
  userId: string | undefined,
  codeExternalId: string,
): SandboxActivity {
  const activity = activities.find(
    ({ code, mobile_user__r__external_id__c }) =>
      code.external_id__c === codeExternalId && (!userId || mobile_user__r__external_id__c === userId),
  );
  return found(activity, 'NOT_FOUND', `There is no code "${codeExternalId}".`);
}

/** Machines have read the codes that customers hold up to them. A gate whose own code is scanned tells of that itself. */
export function takeCodes({ activities, sites }: SandboxData, shownForMs = 0) {
  const readers = sites.filter(({ code_type__c }) => code_type__c !== ECodeType.ScanCode);
  const ids = readers.map(({ external_id__c }) => external_id__c);
  for (const activity of activities) {
    const { status_id, createddate, dunbrisk_location__r__external_id__c: siteId } = activity;
    const isShown = status_id === EMobileUserActivityStatusId.Paid && ids.includes(siteId);
    if (isShown && Date.now() - Date.parse(createddate) >= shownForMs) {
      setStatus(activity, EMobileUserActivityStatusId.Finished);
    }
  }
}

export function setStatus(activity: SandboxActivity, status: EMobileUserActivityStatusId) {
  activity.status_id = status;
  activity.status_modified = new Date().toISOString();
}
