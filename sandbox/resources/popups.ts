import { post, type Resource } from './Resource';

export const popups: Resource = [
  post(
    'user/popups/get-popup',
    {
      trigger: 'text',
      'isMember?': 'flag',
      'menuOptionExtId?': 'text',
      'locationExtId?': 'text',
      'brandId?': 'number',
    },
    ({ data, body }) => data.popups.find(({ trigger, seen }) => trigger === body.trigger && !seen)?.popup,
  ),

  post('user/popups/mark-popup-seen', { popupExtId: 'text' }, ({ data, body }) => {
    const found = data.popups.find(({ popup }) => popup.external_id__c === body.popupExtId);
    if (found) found.seen = true;
  }),
];
