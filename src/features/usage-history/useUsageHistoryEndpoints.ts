import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import type { UsageActivity } from './UsageActivity';

export function useUsageHistoryEndpoints() {
  const activities = useApi(EEndpointType.User, 'car-service-activity');
  const billing = useApi(EEndpointType.User, 'account-billing');
  return {
    getOwnActivity: () => activities.post<UsageActivity[]>('current-user-usage-activity', { joins: OF_WASH }),
    getAccountActivity: () =>
      activities.post<UsageActivity[]>('current-account-usage-activity', { joins: [...OF_WASH, OF_USER] }),
    /** In dollars. */
    getSavings: () => billing.get<number>('user-savings'),
  };
}

/** Not as named queries write it. */
interface UsageJoin {
  relation: string;
  /** All of them when none are named. */
  selectColumns?: string[];
  type?: 'Inner';
  joins?: UsageJoin[];
}

const OF_WASH: UsageJoin[] = [
  { relation: 'code', joins: [{ relation: 'codeBucket', selectColumns: ['is_dynamic_create_codes'] }] },
  { relation: 'location', selectColumns: ['name', 'code_type__c', 'id'], type: 'Inner' },
  { relation: 'washType', selectColumns: ['name', 'display_name'], type: 'Inner' },
  { relation: 'vehicle', joins: [{ relation: 'color', joins: [{ relation: 'images' }] }, { relation: 'vif' }] },
  {
    relation: 'mobileUserActivityWashTypeAddOnAvailable',
    joins: [{ relation: 'washTypeAddOnAvailable', joins: [{ relation: 'addOn' }] }],
  },
];

const OF_USER: UsageJoin = {
  relation: 'user',
  selectColumns: ['external_id__c'],
  type: 'Inner',
  joins: [{ relation: 'contact', selectColumns: ['name'] }],
};
