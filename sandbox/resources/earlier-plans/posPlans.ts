import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxPosCustomer, SandboxPosPlan } from '@sandbox/data/posCustomers';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EFindPlanResultStatus, EFindPosPlanResultFailReason } from '@/common';
import type { FindPosPlanResult } from '@/features/legacy-migration/PosPlan';

const BY_PLATE = { licensePlateNumber: 'text', 'licensePlateState?': 'text', 'locationId?': 'text' } as const;
const BY_TAG = { rfid: 'text', 'locationId?': 'text' } as const;
const AT_SITE = { locationId: 'text', 'userId?': 'text' } as const;

/** Finds the memberships that are held in the earlier point-of-sale system. */
export const posPlans: Resource = [
  post('user/pos-migration/find-plan-by-license-plate', BY_PLATE, ({ data, body }) =>
    find(data, plan => !plan.isOnlyAtSite && hasPlate(plan, body)),
  ),
  post('user/pos-migration/find-plan-by-rfid', BY_TAG, ({ data, body }) =>
    find(data, plan => !plan.isOnlyAtSite && plan.rfid === body.rfid),
  ),

  post('user/pos-migration/find-plan-by-license-plate-external', { ...BY_PLATE, ...AT_SITE }, ({ data, body }) =>
    find(data, plan => hasPlate(plan, body)),
  ),
  post('user/pos-migration/find-plan-by-rfid-external', { ...BY_TAG, ...AT_SITE }, ({ data, body }) =>
    find(data, plan => plan.rfid === body.rfid),
  ),

  post('user/pos-migration/find-plans-by-user-info', { userInfo: 'text' }, ({ data, body }) => {
    const wanted = body.userInfo.toLowerCase();
    const plans = data.posCustomers
      .filter(({ name, email, phone }) => [name, email, phone].some(known => known?.toLowerCase().includes(wanted)))
      .flatMap(customer => customer.posPlans.filter(getIsAvailable).map(plan => describe(customer, plan)));
    return { plans: plans.slice(0, MOST_PLANS), hasMoreResults: plans.length > MOST_PLANS };
  }),
];

const MOST_PLANS = 20;

interface Plate {
  licensePlateNumber: string;
  licensePlateState?: string | null;
}

/** Who doesn't know the state finds the number in any. */
function hasPlate(plan: SandboxPosPlan, { licensePlateNumber, licensePlateState }: Plate) {
  const isInState = !licensePlateState || licensePlateState === plan.license_plate_state;
  return isInState && licensePlateNumber === plan.license_plate_number;
}

function find(data: SandboxData, isWanted: (plan: SandboxPosPlan) => boolean) {
  const customer = data.posCustomers.find(({ posPlans }) => posPlans.some(isWanted));
  const plan = customer?.posPlans.find(isWanted);
  if (!customer || !plan) return fail(EFindPosPlanResultFailReason.NotFound);
  if (plan.migratedBy) return fail('This plan has already been moved to an account of this app.');
  return plan.obstacle ? fail(plan.obstacle) : describe(customer, plan);
}

function getIsAvailable({ obstacle, isOnlyAtSite, migratedBy }: SandboxPosPlan) {
  return !obstacle && !isOnlyAtSite && !migratedBy;
}

function fail(reason: string) {
  // Only the name of the success is confirmed.
  return { status: 'failure', reason };
}

function describe(customer: SandboxPosCustomer, plan: SandboxPosPlan): FindPosPlanResult {
  const { pos_customer_id, ...person } = customer;
  return {
    status: EFindPlanResultStatus.Success,
    plan: describePlan(plan),
    customer: { ...person, posPlans: customer.posPlans.map(describePlan) },
  };
}

function describePlan({ obstacle, isOnlyAtSite, migratedBy, ...plan }: SandboxPosPlan) {
  return plan;
}
