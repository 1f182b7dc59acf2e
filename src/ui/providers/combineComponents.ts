import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from 'react';

export type Wrapper = ComponentType<PropsWithChildren>;

/** One component of many: the first outermost, each around the next, the children within the last. */
export function combineComponents(...components: Wrapper[]): Wrapper {
  return ({ children }) =>
    components.reduceRight<ReactNode>((inner, component) => createElement(component, null, inner), children);
}
