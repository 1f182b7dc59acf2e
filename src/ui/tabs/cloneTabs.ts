import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';

/** The tabs of a strip that are not hidden, each with what the strip decides for it, and their values. */
export function cloneTabs<TabProps extends { value?: unknown; hide?: boolean }>(
  children: ReactNode,
  decide: (tab: TabProps, count: number) => Partial<TabProps>,
) {
  const isShown = (child: ReactNode): child is ReactElement<TabProps> =>
    isValidElement<TabProps>(child) && !child.props.hide;
  const shown = Children.toArray(children).filter(isShown);

  return {
    tabs: shown.map(tab => cloneElement(tab, decide(tab.props, shown.length))),
    values: shown.map(tab => tab.props.value),
  };
}
