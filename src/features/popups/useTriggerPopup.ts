import { use, useRef, useState } from 'react';
import { type EPopupTrigger, EPopupType } from '@/common';
import {
  ApiContext,
  type MenuOption,
  useAnimationContext,
  useBrandingContext,
  useLatestRequest,
  usePopupApi,
  useToRef,
  wait,
} from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Popup } from './Popup';

/** Asks the server for popups, and holds the one that is to be shown. */
export function useTriggerPopup() {
  const { accountIdHeader } = use(ApiContext);
  const { post } = usePopupApi();
  const { currentLocation } = useLocationContext();
  const { brand } = useBrandingContext();
  const animations = useToRef(useAnimationContext());
  const requests = useLatestRequest(accountIdHeader);

  const [popup, setPopup] = useState<Popup>();
  // Several moments may come at once, and their answers before the screen is drawn again.
  const held = useRef<{ popup: Popup; onClose?: () => void }>(undefined);
  const surveyedScreen = useRef<string>(undefined);
  const isBusy = () => Boolean(held.current || animations.current.animationSource);

  /** Tells whether a popup came. While there is one, the server isn't asked for another. */
  const triggerPopup = async (
    trigger: EPopupTrigger,
    isMember: boolean,
    onClose?: () => void,
    menuOption?: MenuOption,
  ) => {
    const screen = menuOption?.external_id__c;
    // Whoever closes a survey is back at the screen that has brought it. That is no new visit, and would bring it again.
    if (screen && screen === surveyedScreen.current) {
      surveyedScreen.current = undefined;
      return false;
    }
    if (isBusy()) return false;

    const isStillAsked = requests.join();
    const found = await post<Popup | undefined>('get-popup', {
      trigger,
      isMember,
      menuOptionExtId: screen ?? undefined,
      locationExtId: currentLocation?.external_id__c,
      brandId: brand?.id,
    });
    // What isn't shown isn't marked as seen either: the server has it ready for the next time.
    if (!found || !isStillAsked() || isBusy()) return false;

    const animation = found.popup_type__c === EPopupType.Animation && found.onOpenAnimation?.key;
    if (animation) {
      if (animations.current.loading) await wait(ANIMATIONS_LOADING_MS);
      if (!isStillAsked()) return false;
      animations.current.playAnimation(animation);
      // Nobody closes an animation. What comes after it goes on beneath.
      onClose?.();
    } else {
      if (found.popup_type__c === EPopupType.Survey) surveyedScreen.current = screen ?? undefined;
      held.current = { popup: found, onClose };
      setPopup(found);
    }

    if (!found.is_unlimited) await post('mark-popup-seen', { popupExtId: found.external_id__c });
    return true;
  };

  const removePopup = () => {
    const onClose = held.current?.onClose;
    held.current = undefined;
    setPopup(undefined);
    animations.current.stopAnimation();
    onClose?.();
  };

  return { popup, triggerPopup, removePopup };
}

const ANIMATIONS_LOADING_MS = 3000;
