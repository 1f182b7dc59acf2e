import {
  EButtonActionOptions,
  EDealType,
  EExternalUrlType,
  ELottieAnimations,
  EPopupTrigger,
  EPopupType,
} from '@/common';
import type { Popup } from '@/features/popups/Popup';

/** A popup, and the moment that it waits for. */
export interface SandboxPopup {
  trigger: `${EPopupTrigger}`;
  /** The menu option whose screen has to come to the front. */
  screen?: string;
  popup: Popup;
  seen?: boolean;
}

/** One of each kind. Each is shown once. */
export function createSamplePopups(): SandboxPopup[] {
  const popup = (popup_type__c: EPopupType, more: Partial<Popup>): Popup => ({
    external_id__c: `popup-${popup_type__c}`,
    popup_type__c,
    ...more,
  });

  return [
    {
      trigger: EPopupTrigger.Login,
      popup: popup(EPopupType.PageBuilder, {
        popupPages: [
          {
            image_url: 'sandbox://images/site/2.svg',
            popup_text: '<h2>Winter hours</h2><p>From Monday on all our washes open an hour later, at <b>8 am</b>.</p>',
          },
          {
            popup_text: '<h2>Salt off, half off</h2><p>Your next single wash costs half as much.</p>',
            button_text: 'Get a Wash',
            button_action_type: EButtonActionOptions.WashPromotion,
            promo_code: 'SALTOFF',
          },
        ],
      }),
    },
    {
      trigger: EPopupTrigger.Login,
      popup: popup(EPopupType.Url, {
        description__c: 'We are hiring!',
        custom_button_text: 'See the Jobs',
        popup_url: 'https://dunbrisk.test/careers?user=[userId]',
        external_url_type: EExternalUrlType.Browser,
        image_url: 'sandbox://images/site/3.svg',
      }),
    },
    {
      trigger: EPopupTrigger.FriendReferred,
      popup: popup(EPopupType.Animation, { onOpenAnimation: { key: ELottieAnimations.Success } }),
    },
    {
      trigger: EPopupTrigger.SubscriptionCancelled,
      popup: popup(EPopupType.SubscriptionCancellation, {
        delay_in_days: -7,
        popupPages: [{ popup_text: '<h2>Going so soon?</h2><p>Your membership ends in a few days.</p>' }],
      }),
    },
    {
      trigger: EPopupTrigger.ScreenLoad,
      screen: 'Deals',
      popup: popup(EPopupType.Deal, {
        deal: {
          id: 'deal-1',
          name: 'First month for $5',
          headline__c: 'On every plan, this week only.',
          deal_type__c: EDealType.SubscriptionPromotion,
          deal_code__c: 'FIVE',
          link_action_label__c: 'See the Plans',
          image_url__c: 'sandbox://images/plan/3.svg',
        },
      }),
    },
    {
      trigger: EPopupTrigger.ScreenLoad,
      screen: 'Wash',
      popup: popup(EPopupType.InAppRedirect, {
        description__c: 'Wash books save you a fifth.',
        inAppRedirect: { name: 'Prepaid Washes' },
      }),
    },
    {
      trigger: EPopupTrigger.ScreenLoad,
      screen: 'GarageTab',
      popup: popup(EPopupType.Survey, { survey: { id: 1, name: 'How do you like your garage?' } }),
    },
    { trigger: EPopupTrigger.ScreenLoad, screen: 'Menu', popup: popup(EPopupType.RateApp, {}) },
  ];
}
