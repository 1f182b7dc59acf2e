import { useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useHasLeftSite } from '@/customer/wash-wizard/useHasLeftSite';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useIsFocusedEffect } from '@/ui';
import { useWish } from './useWish';

/** Around a page beyond the tab's first: whoever drives on meanwhile gets no wash of the site that they have left. */
export function FollowSite({ children }: { children: ReactElement }) {
  const hasLeftSite = useHasLeftSite();
  const { wizardLocation, isRemoteWash } = useWashWizardSession();
  const { currentLocation } = useLocationContext();
  const { name } = useRoute();
  const wish = useWish();

  const isChosenFromAfar = isRemoteWash && name === 'SelectService';
  // Here the customer has said so, or has asked for a wash where there is no site: near their last one, too.
  const isOffSite = name === 'LocationNotFound' && !!wizardLocation && !isRemoteWash && !currentLocation;
  const startsOver = isOffSite || (hasLeftSite && !isChosenFromAfar);
  useIsFocusedEffect(() => {
    if (startsOver) openWashTab('Initial', wish);
  }, [startsOver]);
  return children;
}
