import type { RefundableActivity } from '@/attendant/refunds/getRefundMethod';
import { DynamicSql, ECustomerTypeId, EPaymentGateway } from '@/common';
import type { UsageActivity } from '@/features/usage-history/UsageActivity';

/** A wash of any customer, as staff look it up afterwards. */
export interface PastWash extends Omit<UsageActivity, 'location' | 'user' | 'vehicle'>, RefundableActivity {
  vehicle?: (UsageActivity['vehicle'] & { vehicle_id?: number | null }) | null;
  stripe_invoice_id?: string | null;
  customer_type_id?: ECustomerTypeId | null;
  location: UsageActivity['location'] & { external_id__c: string };
  user?: {
    external_id__c: string;
    contact?: {
      name?: string | null;
      contactPhoneNumbers?: { phone_number?: string | null; is_primary?: boolean | null }[] | null;
    } | null;
  } | null;
  guestCheckout?: { phone_number?: string | null; payment_gateway?: string | null } | null;
}

export function queryPastWash(activityId: number) {
  return new DynamicSql('mobileUserActivity', activity =>
    activity
      .setAlias('activity')
      .addCondition(activity.eq('id', activityId))
      .setColumns([
        'id',
        'status_id',
        'status_modified',
        'tip_amount',
        'stripe_invoice_id',
        'customer_type_id',
        'subscription_id',
        'code__r__external_id__c',
        'stored_wash_id',
        'credits_applied',
        'transaction_id',
      ])
      .addJoin('code', code => code.addJoin('codeBucket', bucket => bucket.setColumns(['is_dynamic_create_codes'])))
      .addJoin('location', site => site.setType('INNER').setColumns(['name', 'code_type__c', 'id', 'external_id__c']))
      .addJoin('washType', washType => washType.setType('INNER'))
      .addJoin('vehicle', vehicle => vehicle.addJoin('color', color => color.addJoin('images')).addJoin('vif'))
      .addJoin('mobileUserActivityWashTypeAddOnAvailable', sold =>
        sold.addJoin('washTypeAddOnAvailable', offer => offer.setAlias('wtaoa').addJoin('addOn')),
      )
      .addJoin('user', user =>
        user.addJoin('contact', contact =>
          contact.addJoin('contactPhoneNumbers', phone => phone.setColumns(['phone_number', 'is_primary'])),
        ),
      )
      .addJoin('guestCheckout', guest => guest.setColumns(['phone_number', 'payment_gateway']))
      .addJoin('transaction', payment => payment.setColumns(['id', 'card_amount_paid', 'cash_received', 'payment_id'])),
  );
}

export const isOfGuest = ({ customer_type_id }: PastWash) => customer_type_id === ECustomerTypeId.Guest;

export function getPhoneNumber(wash: PastWash) {
  if (isOfGuest(wash)) return wash.guestCheckout?.phone_number;
  return wash.user?.contact?.contactPhoneNumbers?.find(({ is_primary }) => is_primary)?.phone_number;
}

export const getPaymentGateway = ({ guestCheckout }: PastWash) =>
  guestCheckout?.payment_gateway === EPaymentGateway.Worldnet ? EPaymentGateway.Worldnet : EPaymentGateway.Stripe;

/** Nobody is to read what was stored for a missing name. */
export const getNameOrUnknown = (name?: string | null) => (name && name !== 'undefined' ? name : 'Unknown');
