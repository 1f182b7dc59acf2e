import { Icon } from '@/ui/icons/Icon';

/** Floats in the upper left corner of screens without a navigation header. */
export function EkBackButton({ backAction, topOffset = 25 }: { backAction: () => unknown; topOffset?: number }) {
  return (
    <Icon
      name="arrow-left"
      accessibilityLabel="Back"
      size={27}
      iconColor="black"
      onPress={backAction}
      style={{ position: 'absolute', left: 20, top: topOffset, padding: 8, zIndex: 500 }}
    />
  );
}
