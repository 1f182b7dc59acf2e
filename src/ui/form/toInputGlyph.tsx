import { Icon } from '@/ui/icons/Icon';

/** For `TextInput.Icon`, which by itself draws an image that screen readers find nameless. */
export function toInputGlyph(name: string) {
  return ({ size, color }: { size: number; color: string }) => <Icon name={name} size={size} iconColor={color} />;
}
