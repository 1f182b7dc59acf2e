import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { describeWashedVehicle } from '@sandbox/washes/activityRows';
import type { SandboxActivity } from '@sandbox/washes/washCodes';
import { EMobileUserActivityStatusId } from '@/common';
import type { UsageActivity } from '@/features/usage-history/UsageActivity';

/** The washes that were had, the latest first. */
export const usageHistory: Resource = [
  post('user/car-service-activity/current-user-usage-activity', { joins: ['anything'] }, ({ data, user }) =>
    listUsage(data, [user.external_id__c]),
  ),

  post('user/car-service-activity/current-account-usage-activity', { joins: ['anything'] }, ({ data, account }) =>
    listUsage(
      data,
      account.members.map(({ userId }) => userId),
    ).map(({ userId, ...usage }) => ({
      ...usage,
      user: { contact: { name: data.users.find(({ external_id__c }) => external_id__c === userId)?.name } },
    })),
  ),

  /** What the washes that came with a plan would have cost. */
  get('user/account-billing/user-savings', ({ data, user }): number =>
    listActivities(data, [user.external_id__c])
      .filter(({ pay_per_service__c }) => !pay_per_service__c)
      .reduce((sum, { code }) => sum + (code.wash_type?.price__c ?? 0), 0),
  ),
];

function listActivities({ activities }: SandboxData, userIds: string[]) {
  return activities
    .filter(({ status_id }) => status_id !== EMobileUserActivityStatusId.Void)
    .filter(activity => userIds.includes(activity.mobile_user__r__external_id__c))
    .toReversed();
}

function listUsage(data: SandboxData, userIds: string[]) {
  return listActivities(data, userIds).map(activity => describeUsage(data, activity));
}

function describeUsage(data: SandboxData, activity: SandboxActivity): UsageActivity & { userId: string } {
  const { id, createddate, status_id, status_modified, service__c, tip_amount, code, addOns } = activity;
  const site = data.sites.find(
    ({ external_id__c }) => external_id__c === activity.dunbrisk_location__r__external_id__c,
  );
  const washType = data.washTypes.find(candidate => candidate.id === activity.washTypeId);
  const { id: siteId, name, code_type__c } = found(site, 'NOT_FOUND', 'The site is gone.');
  return {
    id,
    createddate,
    status_id,
    status_modified,
    service__c,
    tip_amount,
    code,
    location: { id: siteId, name, code_type__c },
    washType: found(washType, 'NOT_FOUND', 'The wash is gone.'),
    vehicle: describeWashedVehicle(data, activity.vehicleId),
    mobileUserActivityWashTypeAddOnAvailable: addOns.map(addOn => ({
      washTypeAddOnAvailable: { id: addOn.id, addOn },
    })),
    userId: activity.mobile_user__r__external_id__c,
  };
}
