import { cloneElement, isValidElement, type PropsWithChildren, type ReactElement, type ReactNode } from 'react';
import { findPanelContent } from './findPanelContent';
import { withTestId } from './withTestId';

type ZudTabPanelsProps = {
  selectedTabValue: unknown;
  /** `ZudTabPanel`s. Only the content of the selected one is mounted. */
  children: ReactNode;
  /** An element to put the content into. */
  containerComponent?: ReactElement<PropsWithChildren>;
  testID?: string;
};

export function ZudTabPanels({ selectedTabValue, children, containerComponent, testID }: ZudTabPanelsProps) {
  const content = withTestId(findPanelContent(children, selectedTabValue), testID);
  return isValidElement(containerComponent) ? cloneElement(containerComponent, undefined, content) : content;
}
