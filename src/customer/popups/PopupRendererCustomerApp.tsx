import type { ComponentType } from 'react';
import { EPopupType } from '@/common';
import { useOnChange } from '@/core';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { Popup } from '@/features/popups/Popup';
import { EkDealPopup } from './EkDealPopup';
import { RedirectPopup } from './RedirectPopup';
import { StoreReviewService } from './StoreReviewService';
import { SubscriptionCancellationPopup } from './SubscriptionCancellationPopup';
import { TextPopupRendererCustomerApp } from './TextPopupRendererCustomerApp';

interface PopupRendererProps {
  popup: Popup;
  /** Missing until the tabs are there. */
  rootNav?: RootNavigation;
  removePopup: () => void;
}

/** Shows a popup, or does what it asks for. */
export function PopupRendererCustomerApp(props: PopupRendererProps) {
  // The server may know kinds that this build doesn't.
  const Renderer: ComponentType<PopupRendererProps> = RENDERERS[props.popup.popup_type__c] ?? NothingToShow;
  return <Renderer {...props} />;
}

const RENDERERS: Record<EPopupType, ComponentType<PopupRendererProps>> = {
  [EPopupType.RateApp]: RateApp,
  [EPopupType.Survey]: OpenSurvey,
  [EPopupType.Deal]: ({ popup, rootNav, removePopup }) => (
    <EkDealPopup
      visible
      onClose={removePopup}
      deal={popup.deal}
      rootNav={rootNav}
      buttonLabel={popup.custom_button_text}
    />
  ),
  [EPopupType.Url]: Redirect,
  [EPopupType.InAppRedirect]: Redirect,
  [EPopupType.PageBuilder]: ({ popup, rootNav, removePopup }) =>
    popup.popupPages?.length ? (
      <TextPopupRendererCustomerApp visible onClose={removePopup} rootNav={rootNav} popupPages={popup.popupPages} />
    ) : (
      <NothingToShow popup={popup} removePopup={removePopup} />
    ),
  [EPopupType.SubscriptionCancellation]: ({ popup, rootNav, removePopup }) =>
    popup.popupPages?.length ? (
      <SubscriptionCancellationPopup visible onClose={removePopup} rootNav={rootNav} popup={popup} />
    ) : (
      <NothingToShow popup={popup} removePopup={removePopup} />
    ),
  // Played by whoever asked for it; here is only one that names no animation.
  [EPopupType.Animation]: NothingToShow,
};

function Redirect({ popup, rootNav, removePopup }: PopupRendererProps) {
  return <RedirectPopup visible onClose={removePopup} rootNav={rootNav} popup={popup} />;
}

function RateApp({ popup, removePopup }: PopupRendererProps) {
  useOnceFor(popup, async () => {
    await StoreReviewService.tryRequest().catch(() => {
      // Reported. The customer hadn't asked for it.
    });
    removePopup();
  });
  return null;
}

function OpenSurvey({ popup, rootNav, removePopup }: PopupRendererProps) {
  useOnceFor(popup, () => {
    removePopup();
    if (!popup.survey) return;
    const customButtonText = popup.custom_button_text ?? undefined;
    rootNav?.navigate(ERootScreens.Survey, { survey: popup.survey, customButtonText });
  });
  return null;
}

/** Held for nothing, a popup would keep all others away. */
function NothingToShow({ popup, removePopup }: PopupRendererProps) {
  useOnceFor(popup, removePopup);
  return null;
}

function useOnceFor(popup: Popup, action: () => unknown) {
  // Each popup asks for its action once.
  useOnChange(action, [popup]);
}
