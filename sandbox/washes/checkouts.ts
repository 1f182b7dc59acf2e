import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, type SaleItem, type SandboxInvoice } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import { nextId } from '@sandbox/data/nextId';
import { found } from '@sandbox/resources/Refusal';
import { EAddOnType, EMobileUserActivityStatusId, EProductCategory, EResponseType } from '@/common';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import { BONUS_ID, describeWashStatuses, findPlanWashTypeId, type Washer } from './memberWashes';
import { describeOffers } from './offers';
import { listWalletWashes } from './walletWashes';
import { describeCheckoutCode, issueCode, type SandboxActivity } from './washCodes';

/** What somebody wants, by the ids of the wash and of the offers of its add-ons. */
export interface Order {
  locationExtId: string;
  wash: Choice;
  interior: Choice;
  detail: Choice;
  vehicleId?: number | null;
  storedWashId?: number | null;
  isRemoteWash: boolean;
  /** The staff member who sells it. */
  attendantId?: string;
}

interface Choice {
  washTypeId?: number | null;
  offerIds: number[];
}

/** A wash on its way from the order to its code. Whoever asks for the code again gets the same one. */
export interface SandboxCheckout extends Omit<Order, 'wash' | 'interior' | 'detail'> {
  id: number;
  userId: string;
  washType: WashTypeWithAddOns;
  addOns: AddOn[];
  /** What is bought beside the wash. */
  services: Pick<SandboxRemoteWash, 'washType' | 'addOns'>[];
  isMemberWash: boolean;
  /** Missing for a wash that costs nothing. */
  invoice?: SandboxInvoice;
  activity?: SandboxActivity;
  remoteWash?: SandboxRemoteWash;
}

/** A wash bought away from the site. */
export interface SandboxRemoteWash {
  id: number;
  userId: string;
  locationExtId: string;
  washType: WashTypeWithAddOns;
  addOns: AddOn[];
  vehicleId: number | null;
  /** The membership that the wash was taken from. */
  subscriptionId?: string;
  created: string;
}

/** Hands over a wash that costs nothing, and asks for the money otherwise. */
export function checkOut(data: SandboxData, washer: Washer, order: Order, timezoneOffset: number): CheckoutAnswer {
  const offers = describeOffers(data, order.locationExtId);
  const washType = offers.find(({ id }) => id === order.wash.washTypeId);
  if (!washType) return { type: EResponseType.WashTypeNotAvailableAtLocation };

  if (order.storedWashId) {
    const held = listWalletWashes(data, washer.userId).find(({ storedWashId }) => storedWashId === order.storedWashId);
    found(held, 'NOT_FOUND', `The customer has no stored wash ${order.storedWashId}.`);
  }

  const { freeWashes, freeBonusWashes } = describeWashStatuses(data, washer, timezoneOffset);
  const isBonus = washType.id === BONUS_ID;
  if (isBonus && !freeBonusWashes.hasFreeBonus) return { type: EResponseType.MemberWashAlreadyUsedResponse };

  const addOns = findAddOns(offers, order.wash);
  // An upgrade is ordered as the better wash, and paid as the chosen one and the difference.
  const chosen = offers.find(({ availableAddOns }) => availableAddOns.some(isUpgradeAmong(addOns))) ?? washType;
  const isIncluded = freeWashes.hasFreeWash && chosen.id <= (findPlanWashTypeId(data, washer) ?? 0);

  const wash = price(chosen, addOns, isIncluded);
  const [interior, detail] = [order.interior, order.detail].map(choice => {
    const cleaning = offers.find(({ id }) => id === choice.washTypeId);
    const extras = findAddOns(offers, choice);
    return cleaning && { washType: cleaning, addOns: extras, ...price(cleaning, extras, false) };
  });
  const items = [wash, interior, detail].flatMap(part => part?.items ?? []);
  const isDue = items.some(
    ({ amount, type }) => amount > 0 && !(order.storedWashId && type === EProductCategory.WashType),
  );

  const { locationExtId, vehicleId, storedWashId, isRemoteWash, attendantId } = order;
  const checkout: SandboxCheckout = {
    ...{ locationExtId, vehicleId, storedWashId, isRemoteWash, attendantId },
    id: nextId(data.checkouts),
    userId: washer.userId,
    washType,
    addOns,
    services: [interior, detail].flatMap(service => service ?? []),
    isMemberWash: isIncluded || isBonus,
    invoice: isDue ? createInvoice(data, washer.userId, items) : undefined,
  };
  data.checkouts.push(checkout);
  if (!checkout.invoice) return handOver(data, checkout);

  return {
    type: EResponseType.PaymentRequired,
    checkoutId: checkout.id,
    amountDue: {
      washTypeAmountDue: wash.amountDue,
      interiorWashTypeAmountDue: interior?.amountDue,
      detailWashTypeAmountDue: detail?.amountDue,
      invoice: describeInvoice(data, checkout.invoice),
    },
  };
}

/** The code, or the wash that waits for its customer to come to the site. */
export function handOver(
  data: SandboxData,
  checkout: SandboxCheckout,
  locationExtId = checkout.locationExtId,
): CheckoutAnswer {
  const { userId, washType, addOns, vehicleId, isMemberWash, storedWashId, invoice, attendantId } = checkout;
  if (checkout.isRemoteWash) {
    checkout.remoteWash ??= keepRemoteWash(data, checkout);
    return { type: EResponseType.RemoteWashSuccess, ...describeRemoteWash(checkout.remoteWash) };
  }
  if (!isSoldAt(data, washType, locationExtId)) return { type: EResponseType.WashTypeNotAvailableAtLocation };

  checkout.activity ??= issueCode(data, {
    ...{ userId, addOns, vehicleId, isMemberWash, attendantId },
    washTypeId: washType.id,
    locationId: locationExtId,
    tip: invoice?.tip,
    invoiceId: invoice?.id,
    storedWashId: invoice && !invoice.storedWash ? null : storedWashId,
  });
  return describeCode(checkout.activity, washType);
}

/** At the site, for a wash that was bought before. */
export function redeemRemoteWash(
  data: SandboxData,
  remoteWash: SandboxRemoteWash,
  locationExtId: string,
): CheckoutAnswer {
  const { id, userId, washType, addOns, vehicleId } = remoteWash;
  if (!isSoldAt(data, washType, locationExtId)) return { type: EResponseType.WashTypeNotAvailableAtLocation };

  const earlier = data.activities.find(
    ({ remoteWashId, status_id }) => remoteWashId === id && status_id !== EMobileUserActivityStatusId.Void,
  );
  if (earlier?.status_id === EMobileUserActivityStatusId.Finished) {
    return { type: EResponseType.MemberWashAlreadyUsedResponse };
  }
  const wash = { userId, addOns, vehicleId, washTypeId: washType.id, locationId: locationExtId, remoteWashId: id };
  return describeCode(earlier ?? issueCode(data, wash), washType);
}

export function describeRemoteWash({ id, locationExtId, vehicleId, washType, addOns }: SandboxRemoteWash) {
  const remoteWash = { id, location_id: locationExtId, vehicle_id: vehicleId, wash_type_id: String(washType.id) };
  return { remoteWash, washType, addOns };
}

function describeCode(activity: SandboxActivity | undefined, washType: WashTypeWithAddOns): CheckoutAnswer {
  return activity ? { ...describeCheckoutCode(activity), washType } : { type: EResponseType.NoCodes };
}

/** Each service is a wash of its own in the wallet. */
function keepRemoteWash(data: SandboxData, checkout: SandboxCheckout): SandboxRemoteWash {
  const { userId, locationExtId, services, vehicleId = null, isMemberWash } = checkout;
  const vehicle = data.accounts.flatMap(({ vehicles }) => vehicles).find(it => it.vehicleId === vehicleId);
  const keep = ({ washType, addOns }: Pick<SandboxRemoteWash, 'washType' | 'addOns'>, subscriptionId?: string) => {
    const created = new Date().toISOString();
    const kept = { id: nextId(data.remoteWashes), userId, locationExtId, washType, addOns, vehicleId, created };
    data.remoteWashes.push({ ...kept, subscriptionId });
    return kept;
  };
  const kept = keep(checkout, isMemberWash ? vehicle?.subscription?.id : undefined);
  for (const service of services) keep(service);
  return kept;
}

function isSoldAt(data: SandboxData, washType: WashTypeWithAddOns, locationExtId: string) {
  return describeOffers(data, locationExtId).some(({ id }) => id === washType.id);
}

function findAddOns(offers: WashTypeWithAddOns[], { offerIds }: Choice) {
  return offers
    .flatMap(({ availableAddOns }) => availableAddOns)
    .filter(({ washTypeAddOnAvailable }) => washTypeAddOnAvailable && offerIds.includes(washTypeAddOnAvailable.id));
}

const isUpgradeAmong = (addOns: AddOn[]) => (addOn: AddOn) =>
  addOn.type === EAddOnType.WashUpgrade && addOns.includes(addOn);

/** Amounts are in cents. */
function price(washType: WashTypeWithAddOns, addOns: AddOn[], isIncluded: boolean) {
  const full = toCents(washType.price__c);
  const discount = isIncluded ? full : toCents(washType.non_member_discount__c);
  const total = full - discount;
  const items: SaleItem[] = [
    { type: EProductCategory.WashType, label: washType.name, amount: total, id: washType.id },
    ...addOns.map(({ id, name, price: dollars }) => ({
      type: EProductCategory.AddOn,
      label: name,
      amount: toCents(dollars),
      id,
    })),
  ];
  return { items, amountDue: { total, discount } };
}

const toCents = (dollars?: number | null) => Math.round((dollars ?? 0) * 100);
