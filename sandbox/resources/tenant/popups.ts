import { post, type Resource } from '@sandbox/resources/Resource';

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
    ({ data, body }) => {
      const { menuOptions } = data.branding;
      const screen = menuOptions.find(({ external_id__c }) => external_id__c === body.menuOptionExtId)?.name;
      const waiting = data.popups.find(
        popup => !popup.seen && popup.trigger === body.trigger && (!popup.screen || popup.screen === screen),
      );
      return waiting?.popup;
    },
  ),

  post('user/popups/mark-popup-seen', { popupExtId: 'text' }, ({ data, body }) => {
    const found = data.popups.find(({ popup }) => popup.external_id__c === body.popupExtId);
    if (found) found.seen = true;
  }),
];
