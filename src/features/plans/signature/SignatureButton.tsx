import { StyleSheet } from 'react-native';
import { useZudTheme } from '@/core';
import { EkIconLabelTile, useGetDeviceType } from '@/ui';

interface SignatureButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => unknown;
}

/** The place to sign. */
export function SignatureButton({ label, disabled, onPress }: SignatureButtonProps) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  return (
    <EkIconLabelTile
      label={label}
      icon="draw"
      color={colors.primaryLight2}
      elevation={0}
      disabled={disabled}
      action={onPress}
      style={[styles.tile, { height: isTablet ? 200 : 150 }]}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    width: '100%',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'lightgrey',
    borderRadius: 8,
    backgroundColor: 'white',
  },
});
