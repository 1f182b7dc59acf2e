import { EAccountApproach, EAccountType, SUBSCRIPTION_METADATA_KEYS } from '@/common';
import type { MobileUser } from '@/core/identity/MobileUser';
import type { StripeSubscription } from '@/core/identity/StripeSubscription';
import { nextId } from './nextId';
import { SAMPLE_PASSWORD, type SandboxPerson } from './people';
import { describeMetadata, type SandboxPrice } from './products';

export type SandboxUser = MobileUser & {
  name: string;
  /** The `userId` that they sign in with, once they did. */
  signInId: string | null;
  /** The user's record in the operator's earlier system. */
  migrationId: string | null;
  /** The password that the user had in that system. */
  earlierPassword?: string;
  blocked: boolean;
};
export type SandboxAccount = ReturnType<typeof createAccount>;
export type SandboxVehicle = ReturnType<typeof createVehicle>;
export type SandboxSubscription = ReturnType<typeof createSubscription>;

/** A membership's place: a vehicle, or the account itself where that is charged as a whole. */
export type SandboxPlan = ReturnType<typeof createPlan>;

const DAY = 24 * 60 * 60;

/** The customers and their accounts. Everyone who can sign in is one, staff too. */
export function createCustomers(people: SandboxPerson[], findPrice: (id: number) => SandboxPrice) {
  const users: SandboxUser[] = people.map((person, index) => ({
    ...createUser(index + 1, person),
    device_registration_id__c: `device-of-${person.userId}`,
  }));
  const accounts = users.map(user => createAccount(user.id, user, `${user.name.split(' ')[0]}'s Garage`));

  const account = (key: string) => {
    const found = accounts.find(({ holderId }) => holderId === `user-${key}`);
    if (!found) throw new Error(`No sample customer "${key}".`);
    return found;
  };
  const addUser = (key: string, name: string, more: Partial<SandboxUser>) => {
    const person = { userId: `user-${key}`, email: `${key}@dunbrisk.test`, name };
    const user = { ...createUser(nextId(users), person), signInId: null, ...more };
    users.push(user);
    return user;
  };
  const addAccount = (holder: SandboxUser, name: string) => {
    const added = createAccount(nextId(accounts), holder, name);
    accounts.push(added);
    return added;
  };

  account('new').vehicles.push(createVehicle(101, 'NEW101', 804, 8044));

  const member = account('member');
  member.vehicles.push(createVehicle(201, 'MBR201', 910, 9101));
  subscribe(member.vehicles[0], findPrice(301), { startedDaysAgo: 200, renewsInDays: 12 });

  const family = account('family');
  family.name = 'Milligan Family';
  family.vehicles.push(
    createVehicle(301, 'FAM301', 1005, 10054),
    createVehicle(302, 'FAM302', 708, 7081),
    createVehicle(303, 'FAM303', 504, 5045),
    createVehicle(304, 'FAM304', 1107, 11074),
  );
  subscribe(family.vehicles[0], findPrice(401), { startedDaysAgo: 400, renewsInDays: 5 });
  subscribe(family.vehicles[1], findPrice(201), { startedDaysAgo: 90, renewsInDays: 20 });
  pauseSubscription(subscribe(family.vehicles[2], findPrice(101), { startedDaysAgo: 60, renewsInDays: -3 }), 2);
  addMember(family, addUser('milo', 'Milo Milligan', { phone_number__c: '6085550134' }));

  const fay = users.find(({ external_id__c }) => external_id__c === family.holderId);
  if (fay) {
    addAccount(fay, 'Cabin').vehicles.push(createVehicle(311, 'CABIN1', 103, 1033));

    const shared = addAccount(addUser('gus', 'Gus Milligan', { phone_number__c: '6085550135' }), "Gus's Garage");
    shared.vehicles.push(createVehicle(321, 'GUS321', 601, 6012));
    addMember(shared, fay);
  }

  // Known from the earlier system, never signed up here.
  const legacy = { phone_number__c: '6085550177', migrationId: 'legacy-177', sms_verified__c: false };
  addAccount(addUser('legacy', 'Lee Gacey', legacy), "Lee's Garage");
  const keeper = { migrationId: 'legacy-178', earlierPassword: SAMPLE_PASSWORD };
  addAccount(addUser('keeper', 'Kit Keeper', keeper), "Kit's Garage");
  addAccount(addUser('guest', 'Guest', {}), 'Guest');

  return { users, accounts };
}

export function createUser(
  id: number,
  { userId, email, name, phone, pin }: Pick<SandboxPerson, 'userId' | 'email' | 'name' | 'phone' | 'pin'>,
): SandboxUser {
  return {
    id,
    external_id__c: userId,
    name,
    email__c: email,
    phone_number__c: phone ?? null,
    zip_code__c: '53703',
    billing_zip_code: null,
    stripe_customer_id: `cus_sandbox_${id}`,
    contact_id: id,
    referral_code__c: `WASH${1000 + id}`,
    sms_verified__c: true,
    require_sms_verificaiton: false,
    unlimited_washes__c: false,
    wallet_management_setting: 'AUTOMATIC',
    zud_user_legacy_migration_status_id: null,
    pin: pin ?? null,
    device_registration_id__c: null,
    device_registration_date__c: null,
    device_registration_required__c: false,
    receive_account_texts: true,
    receive_account_emails: true,
    receive_subscription_receipt_emails: true,
    receive_promotion_texts: false,
    receive_promotion_emails: false,

    signInId: userId,
    migrationId: null,
    blocked: false,
  };
}

export function createAccount(id: number, holder: SandboxUser, name: string) {
  return {
    id,
    external_id__c: `account-${id}`,
    name: name as string | null,
    account_approach__c: EAccountApproach.ChargePerVehicleMulti,
    account_type__c: EAccountType.Standard,
    allow_pay_per_wash__c: true,
    holderId: holder.external_id__c,
    members: [createMember(holder)],
    vehicles: [] as SandboxVehicle[],
    ...createPlan(),
    fleetConfiguration: null as { allow_remote_wash_purchases: boolean } | null,
  };
}

export function addMember(account: SandboxAccount, user: SandboxUser, priceId: number | null = null) {
  account.members.push(createMember(user, priceId));
}

function createMember(user: SandboxUser, priceId: number | null = null) {
  return { userId: user.external_id__c, priceId };
}

/** The colour names the model too; -1 for both where only the plate is known. */
export function createVehicle(vehicleId: number, plate: string | null, vif_id = -1, color_id = -1) {
  return {
    vehicleId,
    ...createPlan(),
    license_plate_state: plate === null ? null : 'WI',
    license_plate_number: plate,
    is_temp_tag: false,
    does_not_have_license_plate: false,
    vin: null as string | null,
    rfid: null as string | null,
    rfid_integration_id: null as number | null,
    vif_id,
    color_id,
    model_label_override: null as string | null,
    transfer_date: null as string | null,
    created: new Date().toISOString(),
    last_modified: new Date().toISOString(),
  };
}

function createPlan() {
  return {
    subscription: null as SandboxSubscription | null,
    price_id: null as number | null,
    /** The price that the member keeps until the end of the paid period, when `price_id` follows. */
    tempPriceId: null as number | null,
  };
}

export function subscribe(
  plan: SandboxPlan | undefined,
  price: SandboxPrice,
  period?: Parameters<typeof createSubscription>[1],
) {
  if (!plan) throw new Error('Nothing to subscribe.');
  plan.subscription = createSubscription(price, period);
  plan.price_id = price.id;
  return plan.subscription;
}

export const isChargedByUser = ({ account_approach__c }: SandboxAccount) =>
  account_approach__c === EAccountApproach.ChargePerUser;

/** The plan of the first vehicle becomes that of the account. */
export function chargeAsWhole(account: SandboxAccount, approach: EAccountApproach) {
  const [vehicle] = account.vehicles;
  if (!vehicle) throw new Error('The account has no vehicle.');
  const { subscription, price_id, tempPriceId } = vehicle;
  Object.assign(account, { account_approach__c: approach, subscription, price_id, tempPriceId });
  vehicle.subscription = null;
}

/** A running membership. Its times are seconds since the epoch. */
export function createSubscription(price: SandboxPrice, { startedDaysAgo = 0, renewsInDays = 30 } = {}) {
  const now = Math.floor(Date.now() / 1000);
  const created = now - startedDaysAgo * DAY;
  const id = `${price.id}_${Math.random().toString(36).slice(2, 10)}`;

  return {
    id: `sub_sandbox_${id}`,
    status: 'active',
    created,
    current_period_start: now - Math.min(startedDaysAgo, 30 - renewsInDays) * DAY,
    current_period_end: now + renewsInDays * DAY,
    cancel_at: null as number | null,
    canceled_at: null as number | null,
    cancel_at_period_end: false,
    pause_collection: null as { resumes_at: number } | null,
    metadata: {} as Record<string, string>,
    discounts: [] as string[],
    discount: null as StripeSubscription['discount'],
    /** The card that pays for the membership, where that isn't the customer's default one. */
    default_payment_method: null as string | null,
    items: {
      data: [
        {
          quantity: 1,
          created,
          price: describePrice(price),
        },
      ],
    },
    latest_invoice: { id: `in_sandbox_${id}`, amount_paid: price.amount },
  };
}

/** As the payment provider keeps it. */
export function describePrice(price: SandboxPrice) {
  const { stripe_price_id, interval_type, interval_count } = price;
  return {
    id: stripe_price_id,
    recurring: { interval: interval_type.toLowerCase(), interval_count },
    metadata: describeMetadata(price),
  };
}

/** From the end of the paid period on. */
export function pauseSubscription(subscription: SandboxSubscription, numberOfCycles: number) {
  const effective = subscription.current_period_end;
  subscription.metadata[SUBSCRIPTION_METADATA_KEYS.pauseEffectiveDate] = String(effective);
  subscription.pause_collection = { resumes_at: effective + numberOfCycles * 30 * DAY };
}
