import { Icon } from '@/ui/icons/Icon';

type EkBackButtonProps = { backAction: () => unknown; topOffset?: number; testID?: string };

/** Floats in the upper left corner of screens without a navigation header. */
export function EkBackButton({ backAction, topOffset = 25, testID }: EkBackButtonProps) {
  return (
    <Icon
      testID={testID}
      name="arrow-left"
      accessibilityLabel="Back"
      size={27}
      iconColor="black"
      onPress={backAction}
      style={{ position: 'absolute', left: 20, top: topOffset, padding: 8, zIndex: 500 }}
    />
  );
}
