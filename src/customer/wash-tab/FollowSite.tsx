import { useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useHasLeftSite } from '@/customer/wash-wizard/useHasLeftSite';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useIsFocusedEffect } from '@/ui';
import { useWish } from './useWish';

/** Around a page beyond the tab's first: whoever drives on meanwhile gets no wash of the site that they have left. */
export function FollowSite({ children }: { children: ReactElement }) {
  const hasLeftSite = useHasLeftSite();
  const { isRemoteWash } = useWashWizardSession();
  const { name } = useRoute();
  const wish = useWish();

  const isChosenFromAfar = isRemoteWash && name === 'SelectService';
  useIsFocusedEffect(() => {
    if (hasLeftSite && !isChosenFromAfar) openWashTab('Initial', wish);
  }, [hasLeftSite]);
  return children;
}
