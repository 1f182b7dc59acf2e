import { IconButton } from 'react-native-paper';

/** Floats in the upper left corner of screens without a navigation header. */
export function EkBackButton({ backAction, topOffset = 25 }: { backAction: () => void; topOffset?: number }) {
  return (
    <IconButton
      icon="arrow-left"
      accessibilityLabel="Back"
      size={27}
      iconColor="black"
      onPress={() => backAction()}
      style={{ position: 'absolute', left: 20, top: topOffset, margin: 0, zIndex: 500 }}
    />
  );
}
