import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** What the last panel of that value holds; null when none has it. */
export function findPanelContent(panels: ReactNode, value: unknown) {
  const selected = Children.toArray(panels)
    .filter(panel => isValidElement<PropsWithChildren<{ value: unknown }>>(panel))
    .findLast(panel => panel.props.value === value);
  // Each panel's content has a state of its own, even where two are alike.
  return selected ? <Fragment key={selected.key}>{selected.props.children}</Fragment> : null;
}
