import type { Call } from '@sandbox/resources/Call';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { findActivity, type SandboxActivity, setStatus, takeCodes } from '@sandbox/washes/washCodes';
import { EMobileUserActivityStatusId, EWashWalletUserEndpoint } from '@/common';
import type { IncompleteActivity } from '@/features/activity/UserActivity';

const { Finished, Paid, Void } = EMobileUserActivityStatusId;
const { ReturnRemoteWashToWallet, ReturnStoredWashToWallet } = EWashWalletUserEndpoint;

/** What customers did with their washes, and how a code ends. */
export const washActivities: Resource = [
  post('user/car-service-activity/last-user-activity', { services: ['text'] }, call =>
    getOwn(call).findLast(({ service__c }) => call.body.services.includes(service__c)),
  ),

  post('user/car-service-activity/get-incomplete-activity', { timezoneOffset: 'number' }, call => {
    // Not before somebody asks, so that one can still scan a kiosk instead.
    takeCodes(call.data, call.data.driveInMs);
    const activity = getOwn(call).findLast(({ status_id }) => status_id === Paid);
    return activity && describeIncomplete(activity);
  }),

  post(
    'user/car-service-activity/mark-activity-as-complete',
    { codeExternalId: 'text' },
    ({ data, user, attendantId, body }) =>
      setStatus(findActivity(data, attendantId ? undefined : user.external_id__c, body.codeExternalId), Finished),
  ),

  post('user/car-service-activity/mark-activity-as-voided', { codeExternalId: 'text' }, ({ data, user, body }) =>
    setStatus(findActivity(data, user.external_id__c, body.codeExternalId), Void),
  ),

  post(`user/wash-wallet/${ReturnRemoteWashToWallet}`, { remoteWashId: 'number' }, call =>
    returnWash(call, ({ remoteWashId }) => remoteWashId === call.body.remoteWashId),
  ),

  post(`user/wash-wallet/${ReturnStoredWashToWallet}`, { storedWashId: 'number' }, call =>
    returnWash(call, ({ stored_wash_id }) => stored_wash_id === call.body.storedWashId),
  ),
];

function getOwn({ data, user }: Call) {
  return data.activities.filter(activity => activity.mobile_user__r__external_id__c === user.external_id__c);
}

function returnWash(call: Call, paidWithIt: (activity: SandboxActivity) => boolean) {
  const activity = getOwn(call).findLast(candidate => candidate.status_id === Paid && paidWithIt(candidate));
  setStatus(found(activity, 'NOT_FOUND', 'No wash is waiting that was paid for with this one.'), Void);
}

function describeIncomplete({ code, addOns, ...activity }: SandboxActivity): IncompleteActivity {
  const { dunbrisk_location__r__external_id__c, pay_per_service__c, remoteWashId, stored_wash_id } = activity;
  return {
    ...code,
    codeWashTypeAddOnsAvailable: addOns.map(addOn => ({ washTypeAddOnAvailable: { addOn } })),
    mobileUserActivity: {
      dunbrisk_location__r__external_id__c,
      pay_per_service__c,
      remoteWashes: remoteWashId === null ? [] : [{ id: remoteWashId }],
      stored_wash_id,
    },
  };
}
