import type { ZudColorKey } from '@/core';
import { ZudTileLabel } from './ZudTileLabel';
import { ZudTilePressable } from './ZudTilePressable';

type ZudTileButtonProps = {
  label: string;
  mode?: keyof typeof MODES;
  onPress?: () => unknown;
  disabled?: boolean;
};

export function ZudTileButton({ label, mode = 'white', onPress, disabled }: ZudTileButtonProps) {
  const { backgroundColor, color } = MODES[mode] ?? MODES.white;
  return (
    <ZudTilePressable action={onPress} disabled={disabled} backgroundColor={backgroundColor}>
      <ZudTileLabel label={label} color={color} fontSize="body_md" />
    </ZudTilePressable>
  );
}

type TileColors = { backgroundColor: ZudColorKey; color: ZudColorKey };

const MODES = {
  accent: { backgroundColor: 'accent', color: 'white' },
  primary: { backgroundColor: 'primary', color: 'white' },
  white: { backgroundColor: 'white', color: 'primary' },
} satisfies Record<string, TileColors>;
