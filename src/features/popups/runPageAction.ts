import { EButtonActionOptions } from '@/common';
import type { TextPage } from './Popup';

/** Where the buttons of a page lead. Each app has those that it has screens for. */
export interface TextPageActions {
  navToSignUp?: (code: string) => void;
  navToPayPerWash?: (code: string) => void;
  navToExternalUrl?: (url: string, title: string, reportError: ReportPageError) => void;
  navToInternalLink?: (menuOptionName: string) => void;
}

type ReportPageError = (message: string) => void;

/** Does what the page's button is for, or tells what the tenant has left out. */
export function runPageAction(page: TextPage, actions: TextPageActions, reportError: ReportPageError) {
  const kind = page.button_action_type;
  const action = kind && PAGE_ACTIONS[kind];
  if (!action) return reportError(`No match found for button action type ${kind}`);

  const { run, unavailable, target, missing } = action(page, actions, reportError);
  if (!run) return reportError(`This popup context is not configured to navigate to ${unavailable}`);
  if (!target) return reportError(`No ${missing} provided`);
  run(target);
}

interface PageAction {
  run?: (target: string) => void;
  /** What the app has no screen for when there is nothing to run. */
  unavailable: string;
  target?: string | null;
  missing: string;
}

const PAGE_ACTIONS: Record<
  EButtonActionOptions,
  (page: TextPage, actions: TextPageActions, reportError: ReportPageError) => PageAction
> = {
  [EButtonActionOptions.SubscriptionPromotion]: ({ promo_code }, { navToSignUp }) => ({
    run: navToSignUp,
    unavailable: 'sign up',
    target: promo_code,
    missing: 'promo code',
  }),
  [EButtonActionOptions.WashPromotion]: ({ promo_code }, { navToPayPerWash }) => ({
    run: navToPayPerWash,
    unavailable: 'wash',
    target: promo_code,
    missing: 'promo code',
  }),
  [EButtonActionOptions.ExternalUrl]: ({ external_url, button_text }, { navToExternalUrl }, reportError) => ({
    run: navToExternalUrl && (url => navToExternalUrl(url, button_text ?? '', reportError)),
    unavailable: 'an external url',
    target: external_url,
    missing: 'external url',
  }),
  [EButtonActionOptions.InAppRedirect]: ({ internalLinkMenuOption }, { navToInternalLink }) => ({
    run: navToInternalLink,
    unavailable: 'an internal url',
    target: internalLinkMenuOption?.name,
    missing: 'internal link',
  }),
};
