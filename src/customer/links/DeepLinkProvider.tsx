import { type PropsWithChildren, use, useCallback, useEffect, useMemo, useState } from 'react';
import {
  AuthContext,
  DevLogger,
  EAuthMethod,
  ErrorUtility,
  IsLoading,
  SecureStoreService,
  useBrandingContext,
} from '@/core';
import { RefreshLocationEvent } from '@/features/locations/RefreshLocationEvent';
import { incomingLinks } from '@/sdk/incoming-links';
import { DeepLinkContextProvider } from './DeepLinkContext';
import { findLinkTarget, parseLink } from './findLinkTarget';

/** Keeps the link that the app was called by until a screen can follow it, be it after a sign-in. */
export function DeepLinkProvider({ children }: PropsWithChildren) {
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const hasPin = use(AuthContext).authMethod === EAuthMethod.PIN;
  // A record for each arrival, so that a link that is tapped again is followed again.
  const [received, setReceived] = useState<{ address?: string }>();

  const setUrl = useCallback((address?: string) => {
    const toFollow = address && takeAction(address);
    if (!toFollow) incomingLinks.markFollowed();
    setReceived({ address: toFollow });
  }, []);

  useEffect(() => {
    let isAnswered = false;
    const receive = (address?: string | null) => {
      isAnswered = true;
      setUrl(address ?? undefined);
    };
    const unsubscribe = incomingLinks.subscribe(address => address && receive(address));
    incomingLinks
      .getWaiting()
      .catch(error => {
        ErrorUtility.captureError(error);
        return null;
      })
      // What arrived meanwhile is newer.
      .then(address => !isAnswered && receive(address));
    return unsubscribe;
  }, [setUrl]);

  // Whoever came with a PIN has no customer app, and the next one at the tablet hasn't tapped the link.
  useEffect(() => {
    if (hasPin && received?.address) setUrl();
  }, [hasPin, received, setUrl]);

  // Screens follow a link when its target becomes another record. It does so for each `received`, whatever is in it.
  const target = useMemo(
    () => findLinkTarget(received ?? {}, { bottomTabMenuOptions, moreMenuOptions }),
    [received, bottomTabMenuOptions, moreMenuOptions],
  );

  return received ? (
    <DeepLinkContextProvider value={{ ...target, setUrl }}>{children}</DeepLinkContextProvider>
  ) : (
    <IsLoading />
  );
}

/** Some links ask for an action instead of a screen. The others are given back. */
function takeAction(address: string) {
  DevLogger.log(`DeepLink URL received: ${address}`);
  if (isCalled('wipe', address)) {
    DevLogger.log('Wipe action detected in URL, triggering wipe...');
    setTimeout(() => SecureStoreService.wipeAllAppDataWithConfirmation(), WIPE_DELAY_MS);
  } else if (isCalled('refresh-location', address)) {
    DevLogger.log('Refresh location action detected in URL, triggering refresh...');
    RefreshLocationEvent.emit();
  } else {
    const { path, query } = parseLink(address);
    DevLogger.log(`DeepLink parsed - path: ${path}, queryParams: ${JSON.stringify(query)}`);
    return address;
  }
}

const WIPE_DELAY_MS = 100;

function isCalled(action: string, address: string) {
  return address.includes(`://${action}`) || address.endsWith(`/${action}`);
}
