import type { EButtonActionOptions, EExternalUrlType, ELottieAnimations, EPopupType } from '@/common';
import type { Deal } from '@/features/deals/Deal';
import type { Survey } from './Survey';

/** What the platform wants shown, played or asked. What else is there depends on the kind. */
export interface Popup {
  external_id__c: string;
  popup_type__c: EPopupType;
  /** The server may offer it again and again. */
  is_unlimited?: boolean | null;
  custom_button_text?: string | null;

  onOpenAnimation?: { key?: ELottieAnimations | null } | null;
  survey?: Survey | null;
  deal?: Deal | null;

  popup_url?: string | null;
  external_url_type?: EExternalUrlType | null;
  inAppRedirect?: { name?: string | null } | null;
  description__c?: string | null;
  image_url?: string | null;

  popupPages?: TextPage[] | null;
  auto_cancel_only?: boolean | null;
  /** Negative for days before a membership ends. */
  delay_in_days?: number | null;
}

/** A page that the tenant has written, with a button where it has both a text and an action for it. */
export interface TextPage {
  /** HTML. */
  popup_text?: string | null;
  image_url?: string | null;
  button_text?: string | null;
  button_action_type?: EButtonActionOptions | null;
  promo_code?: string | null;
  external_url?: string | null;
  internalLinkMenuOption?: { name?: string | null } | null;
}
