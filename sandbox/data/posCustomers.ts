import { EFindPosPlanResultFailReason } from '@/common';
import type { PosCustomer, PosPlan } from '@/features/legacy-migration/PosPlan';

export type SandboxPosPlan = PosPlan & {
  /** Why it can't be brought along: a known reason, or a text for the customer. */
  obstacle: string | null;
  /** Only the system of the site knows it. */
  isOnlyAtSite: boolean;
  /** The user who has brought it along. */
  migratedBy: string | null;
};

export type SandboxPosCustomer = Omit<PosCustomer, 'posPlans'> & {
  pos_customer_id: number;
  posPlans: SandboxPosPlan[];
};

/** The members of the earlier point-of-sale system, and what they hold there. */
export function createPosCustomers(): SandboxPosCustomer[] {
  return [
    customer(1, 'Olive', 'Older', [
      posPlan(11, 'OLD101', { pos_plan_name: 'Shine Club', zud_price_id: 201 }),
      posPlan(12, 'OLD102', { pos_plan_name: 'Bright Club' }),
      posPlan(13, 'OLD103', { pos_plan_name: 'Shine Year', zud_price_id: 202, is_prepaid_plan: true }, 90),
      posPlan(14, 'OLD104', { obstacle: EFindPosPlanResultFailReason.Canceled }),
    ]),
    customer(2, 'Otto', 'Outmoded', [
      posPlan(21, 'OLD201', { pos_plan_name: 'Wax Club', zud_price_id: 99999 }),
      posPlan(22, 'OLD202', { obstacle: 'This plan belongs to a company. Please ask its fleet manager.' }),
      posPlan(23, 'OLD203', { isOnlyAtSite: true }),
    ]),
  ];
}

function customer(pos_customer_id: number, first_name: string, last_name: string, posPlans: SandboxPosPlan[]) {
  const email = `${first_name}@earlier.test`.toLowerCase();
  const phone = `60855502${pos_customer_id}0`;
  return { pos_customer_id, first_name, last_name, name: `${first_name} ${last_name}`, email, phone, posPlans };
}

/** The last of a plan's id are the last of its tag too. */
export function posPlan(
  id: number,
  license_plate_number: string | null,
  more: Partial<SandboxPosPlan> = {},
  renewsInDays = 12,
): SandboxPosPlan {
  return {
    id,
    pos_plan_id: `P${id}`,
    zud_price_id: 101,
    pos_plan_name: null,
    rfid: `E2801170${id}`,
    license_plate_number,
    license_plate_state: license_plate_number ? 'WI' : null,
    next_billing_date: new Date(Date.now() + renewsInDays * DAY_MS).toISOString(),
    is_prepaid_plan: false,
    zud_corrected_license_plate_number: null,
    zud_corrected_license_plate_state: null,
    obstacle: null,
    isOnlyAtSite: false,
    migratedBy: null,
    ...more,
  };
}

export function findPosPlan({ posCustomers }: { posCustomers: SandboxPosCustomer[] }, posPlanId: unknown) {
  return posCustomers.flatMap(({ posPlans }) => posPlans).find(({ pos_plan_id }) => pos_plan_id === posPlanId);
}

export function getDaysUntil(date?: string | null) {
  return date ? Math.max(0, Math.round((Date.parse(date) - Date.now()) / DAY_MS)) : undefined;
}

const DAY_MS = 24 * 60 * 60 * 1000;
