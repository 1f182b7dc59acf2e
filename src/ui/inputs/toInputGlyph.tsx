import { Icon } from '@/ui/icons/Icon';

/** For `TextInput.Icon`, which by itself draws an image that screen readers find nameless. */
export function toInputGlyph(name: string) {
  return ({ size, color }: { size: number; color: string }) => <Icon name={name} size={size} iconColor={color} />;
}

/** For a `TextInput.Icon` that does nothing: by itself it is one more button on the way through the form. */
export const DECORATION = { 'aria-hidden': true, tabIndex: -1 } as const;
