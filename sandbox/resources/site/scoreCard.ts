import { findPrice } from '@sandbox/billing/planInvoices';
import type { SandboxData } from '@sandbox/data/createData';
import { get, type Resource } from '@sandbox/resources/Resource';
import type { SandboxActivity } from '@sandbox/washes/washCodes';
import type { ScoreCard, SoldWash } from '@/attendant/site-tools/score-card/ScoreCard';
import { ATTENDANT_SCORE_CARD_BASE_ROUTE, EMobileUserActivityStatusId } from '@/common';

const DAY = 24 * 60 * 60 * 1000;

/** What a site has sold on a day: the washes that got a code there, and the memberships that were begun there. */
export const scoreCard: Resource = [
  get(`attendant/${ATTENDANT_SCORE_CARD_BASE_ROUTE}/`, ({ data, query }) => {
    const { locationExtId, selectedDate = '', attendantExtId } = query;
    const begin = new Date(selectedDate).getTime();
    const isAsked = (date: string | Date, attendantId?: string | null) => {
      const time = new Date(date).getTime();
      return time >= begin && time < begin + DAY && (!attendantExtId || attendantId === attendantExtId);
    };

    const washData = data.activities
      .filter(({ dunbrisk_location__r__external_id__c: site }) => site === locationExtId)
      .filter(({ status_id }) => status_id !== EMobileUserActivityStatusId.Void)
      .filter(({ createddate, attendantId }) => isAsked(createddate, attendantId))
      .map(activity => describeWash(data, activity));
    const signUps = data.signUps.filter(
      ({ locationId, date, attendantId }) => locationId === locationExtId && isAsked(date, attendantId),
    );
    return { scoreCard: describeDay(data, washData, signUps) };
  }),

  get(`attendant/${ATTENDANT_SCORE_CARD_BASE_ROUTE}/attendants`, ({ data }) => ({
    attendants: data.people
      .filter(({ groups }) => groups.length)
      .map(({ userId, name }) => ({ attendantExtId: userId, attendantName: name })),
  })),
];

function describeDay(data: SandboxData, washData: SoldWash[], signUps: SandboxData['signUps']): ScoreCard {
  const retail = washData.filter(({ isMember }) => !isMember).length;
  const asked = signUps.length + retail;
  return {
    heroMetrics: {
      totalWashes: washData.length,
      totalPlanSignups: signUps.length,
      conversionRate: asked ? Math.round((1000 * signUps.length) / asked) / 10 : 0,
    },
    membershipsByPlan: count(signUps, ({ priceId }) => findPrice(data, priceId).product_id).map(([id, number]) => ({
      planStripeId: `prod_sandbox_${id}`,
      planName: data.products.find(product => product.id === id)?.name ?? '',
      count: number,
    })),
    washesByWashType: count(washData, ({ washTypeExtId }) => washTypeExtId ?? '').map(([washTypeExtId, number]) => ({
      washTypeExtId,
      washTypeName: washData.find(wash => wash.washTypeExtId === washTypeExtId)?.washTypeName,
      count: number,
    })),
    membershipSignupsByAttendant: count(
      signUps.filter(({ attendantId }) => attendantId),
      ({ attendantId }) => attendantId ?? '',
    ).map(([id, number]) => ({ attendantExtId: id, attendantName: getName(data, id), count: number })),
    // Nobody joins the rewards programme with the help of staff here.
    loyaltySignupsByAttendant: [],
    washData,
  };
}

function describeWash(data: SandboxData, activity: SandboxActivity): SoldWash {
  const customer = data.users.find(({ external_id__c }) => external_id__c === activity.mobile_user__r__external_id__c);
  const washType = data.washTypes.find(({ id }) => id === activity.washTypeId);
  const vehicle = data.accounts
    .flatMap(({ vehicles }) => vehicles)
    .find(({ vehicleId }) => vehicleId === activity.vehicleId);
  return {
    mobileUserActivityId: activity.id,
    washTypeExtId: washType?.external_id__c,
    washTypeName: washType?.name,
    washTime: activity.createddate,
    attendantExtId: activity.attendantId,
    attendantName: activity.attendantId && getName(data, activity.attendantId),
    isMember: !activity.pay_per_service__c,
    isLegacyMember: Boolean(customer?.migrationId),
    customerName: customer?.name,
    customerEmail: customer?.email__c,
    customerPhone: customer?.phone_number__c,
    licensePlateState: vehicle?.license_plate_state,
    licensePlateNumber: vehicle?.license_plate_number,
    rfids: vehicle?.rfid ? [vehicle.rfid] : [],
  };
}

const getName = ({ people }: SandboxData, id: string) => people.find(({ userId }) => userId === id)?.name ?? '';

/** How many there are of each kind. */
function count<Item, Kind>(items: Item[], getKind: (item: Item) => Kind) {
  const counts = new Map<Kind, number>();
  for (const item of items) counts.set(getKind(item), (counts.get(getKind(item)) ?? 0) + 1);
  return [...counts];
}
