import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import { ZudTileLabel } from './ZudTileLabel';
import { ZudTilePressable } from './ZudTilePressable';

type ZudTileButtonProps = {
  label: string;
  /** The colour of the tile. */
  mode?: 'accent' | 'primary' | 'white';
  onPress?: () => unknown;
  disabled?: boolean;
};

export function ZudTileButton({ label, mode = 'white', onPress, disabled }: ZudTileButtonProps) {
  const { colors } = useZudTheme();
  return (
    <ZudTilePressable action={onPress} disabled={disabled} backgroundColor={mode}>
      <ZudTileLabel
        label={label}
        color={mode === 'white' ? 'primary' : getReadableTextColor(colors[mode])}
        fontSize="body_md"
      />
    </ZudTilePressable>
  );
}
