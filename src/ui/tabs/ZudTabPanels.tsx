import { cloneElement, isValidElement, type PropsWithChildren, type ReactElement, type ReactNode } from 'react';
import { findPanelContent } from './findPanelContent';

type ZudTabPanelsProps = {
  selectedTabValue: unknown;
  /** `ZudTabPanel`s. Only the content of the selected one is mounted. */
  children: ReactNode;
  /** An element to put the content into. */
  containerComponent?: ReactElement<PropsWithChildren>;
};

export function ZudTabPanels({ selectedTabValue, children, containerComponent }: ZudTabPanelsProps) {
  const content = findPanelContent(children, selectedTabValue);
  return isValidElement(containerComponent) ? cloneElement(containerComponent, undefined, content) : content;
}
