import type { ReactTestInstance } from 'react-test-renderer';

/** What a phone draws of an element: components are React's alone. */
export function getParts({ children }: ReactTestInstance): ReactTestInstance[] {
  return children.flatMap(child => {
    if (typeof child === 'string' || isHiddenHeader(child)) return [];
    return typeof child.type === 'string' ? [child] : getParts(child);
  });
}

export const readText = ({ children }: ReactTestInstance): string =>
  children.map(child => (typeof child === 'string' ? child : readText(child))).join('');

export const is = ({ type }: ReactTestInstance, name: string) => String(type) === name;
export const isText = (part: ReactTestInstance) => is(part, 'Text') || is(part, 'TextInput');
export const isScroller = (part: ReactTestInstance) => is(part, 'RCTScrollView');
export const isHeader = (part: ReactTestInstance) => is(part, 'RNSScreenStackHeaderConfig');

const isHiddenHeader = (part: ReactTestInstance) => isHeader(part) && part.props.hidden;
