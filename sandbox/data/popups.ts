import {
  EButtonActionOptions,
  EDealType,
  EExternalUrlType,
  ELottieAnimations,
  EPopupTrigger,
  EPopupType,
  EQuestionType,
} from '@/common';
import type { Popup } from '@/features/popups/Popup';
import type { Survey } from '@/features/popups/Survey';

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
      popup: popup(EPopupType.Survey, { survey: createSampleSurvey() }),
    },
    { trigger: EPopupTrigger.ScreenLoad, screen: 'Menu', popup: popup(EPopupType.RateApp, {}) },
  ];
}

/** With a question of each kind. */
export function createSampleSurvey(): Survey {
  const options = (...values: string[]) => values.map((value, index) => ({ id: index + 1, value }));
  const { Dropdown, Checkboxes, RadioButton, CommentBox, NetPromoterScore } = EQuestionType;
  return {
    id: 1,
    header: 'How do you like your garage?',
    introduction: 'It takes a minute, and helps us a lot.',
    completion_message: 'Thank you! We read every answer.',
    surveyQuestions: [
      { id: 11, text: 'Would you recommend us?', question_type: NetPromoterScore },
      {
        id: 12,
        text: 'How often do you wash?',
        question_type: RadioButton,
        surveyQuestionOptions: options('Weekly', 'Monthly', 'When it rains mud'),
      },
      {
        id: 13,
        text: 'What do you use?',
        question_type: Checkboxes,
        surveyQuestionOptions: options('Vacuums', 'Mat cleaner', 'Air'),
      },
      {
        id: 14,
        text: 'Which site is yours?',
        question_type: Dropdown,
        surveyQuestionOptions: options('Capitol East', 'Monona Shore'),
      },
      { id: 15, text: 'What could be better?', question_type: CommentBox },
    ],
  };
}
