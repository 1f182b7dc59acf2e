import { describeInvoice } from '@sandbox/billing/describeInvoice';
import type { SandboxData } from '@sandbox/data/createData';
import { getVehicleImages } from '@sandbox/data/vehicleModels';
import { describeVehicle } from '@sandbox/resources/accounts/describeUser';
import { ECustomerTypeId } from '@/common';
import type { SandboxActivity } from './washCodes';

/** The washes of all customers, with everything that queries join to them. */
export function listActivityRows(data: SandboxData) {
  return data.activities.map(activity => {
    const { code, addOns, washTypeId, vehicleId, external_id__c, mobile_user__r__external_id__c: userId } = activity;
    const invoice = data.invoices.find(({ id }) => id === code.stripe_invoice_id);
    const isGuest = userId === 'user-guest';
    return {
      ...activity,
      code: { ...code, codeBucket: { is_dynamic_create_codes: !!code.is_dynamic_code } },
      code__r__external_id__c: code.external_id__c,
      stripe_invoice_id: invoice?.id ?? null,
      stripe_invoice_url: invoice ? describeInvoice(data, invoice).hosted_invoice_url : null,
      customer_type_id: isGuest ? ECustomerTypeId.Guest : ECustomerTypeId.NonMember,
      subscription_id: activity.pay_per_service__c ? null : 'sub_of_member',
      is_member__c: !activity.pay_per_service__c,
      credits_applied: 0,
      ...describePayment(data, activity),
      location: data.sites.find(({ external_id__c: id }) => id === activity.dunbrisk_location__r__external_id__c),
      washType: data.washTypes.find(({ id }) => id === washTypeId),
      vehicle: describeHistory(data, vehicleId),
      mobileUserActivityWashTypeAddOnAvailable: addOns.map(addOn => ({
        washTypeAddOnAvailable: { id: addOn.id, addOn },
      })),
      user: describeBuyer(data, userId),
      guestCheckout: isGuest
        ? { phone_number: data.guestPhones[external_id__c] ?? null, payment_gateway: 'Stripe' }
        : null,
    };
  });
}

/** How the car looked then, and what is known of it now. */
function describeHistory(data: SandboxData, vehicleId: number | null) {
  const account = data.accounts.find(({ vehicles }) => vehicles.some(vehicle => vehicle.vehicleId === vehicleId));
  const vehicle = account?.vehicles.find(candidate => candidate.vehicleId === vehicleId);
  if (!account || !vehicle) return null;
  return {
    ...describeWashedVehicle(data, vehicleId),
    vehicle_id: vehicleId,
    price_id: vehicle.price_id,
    vehicle: describeVehicle(account, vehicle).vehicle,
  };
}

function describePayment({ charges }: SandboxData, { id, code }: SandboxActivity) {
  const paid = charges.filter(({ invoiceId, refusal }) => invoiceId === code.stripe_invoice_id && !refusal);
  if (!paid.length) return { transaction_id: null, transaction: null };
  const sum = (method: 'card' | 'cash') =>
    paid.filter(charge => charge.method === method).reduce((total, { amount }) => total + amount, 0);
  const payment_id = paid.at(-1)?.paymentIntentId ?? null;
  return {
    transaction_id: id,
    transaction: { id, card_amount_paid: sum('card'), cash_received: sum('cash'), payment_id },
  };
}

function describeBuyer({ users }: SandboxData, userId: string) {
  const user = users.find(({ external_id__c }) => external_id__c === userId);
  if (!user) return null;
  const contactPhoneNumbers = user.phone_number__c ? [{ phone_number: user.phone_number__c, is_primary: true }] : [];
  return { external_id__c: userId, contact: { name: user.name, contactPhoneNumbers } };
}

/** The car that was washed, as it looked then. */
export function describeWashedVehicle({ accounts, vehicleModels, vehicleColors }: SandboxData, wanted: number | null) {
  const vehicle = accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === wanted);
  if (!vehicle) return null;
  const vif = vehicleModels.find(({ id }) => id === vehicle.vif_id);
  const color = vehicleColors.find(({ id }) => id === vehicle.color_id);
  const { license_plate_state, license_plate_number } = vehicle;
  return {
    license_plate_state,
    license_plate_number,
    vif,
    color: vif && color && { images: getVehicleImages(color, vif) },
  };
}
