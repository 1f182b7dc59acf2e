import { type PropsWithChildren, useLayoutEffect } from 'react';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { Header } from './Header';

/**
 * Stands around the tabs, and tells the header above them which is in front. What may come before the tabs has headers
 * of its own. The root stack's header is only emptied then: without one, the stack would start its screen afresh.
 */
export function BelowHeader({ focusedTab, children }: PropsWithChildren<{ focusedTab?: string }>) {
  const navigation = useRootNavigation();

  // Before the tabs are painted: they would jump down by the header's height.
  useLayoutEffect(() => {
    navigation.setOptions({ header: () => <Header focusedTab={focusedTab} /> });
    return () => navigation.setOptions({ header: () => null });
  }, [navigation, focusedTab]);

  return children;
}
