import { post, type Resource } from '@sandbox/resources/Resource';

/** Staff who try out the app start afresh with their own account. */
export const developerResets: Resource = [
  post('admin/dev/clear-usage-history', { 'fromDate?': 'text' }, ({ data, user, body }) => {
    const isCleared = ({ mobile_user__r__external_id__c, createddate }: (typeof data.activities)[number]) =>
      mobile_user__r__external_id__c === user.external_id__c && createddate >= (body.fromDate ?? '');
    data.activities.splice(0, data.activities.length, ...data.activities.filter(activity => !isCleared(activity)));
  }),

  post('admin/dev/delete-user-pop-up', {}, ({ data }) => {
    for (const popup of data.popups) popup.seen = false;
  }),

  post('admin/dev/delete-user-spinner-history', {}, ({ data: { games }, user }) => {
    games.spins = games.spins.filter(({ userId }) => userId !== user.external_id__c);
  }),

  post('admin/dev/clear-redeemed-deals', {}, ({ data, user }) => {
    for (const { uses } of data.deals) delete uses[user.external_id__c];
  }),
];
