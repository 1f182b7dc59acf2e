import { lighten } from '@/common';
import { useZudTheme } from '@/core';

export type ModeStylesOptions = {
  loading?: boolean;
  disabled?: boolean;
  /** "accent", "accentDark" or "primaryDark"; anything else means "primary". */
  color?: string;
};

/** The styles of a button by its type. */
export function useModeStyles({ loading, disabled, color }: ModeStylesOptions) {
  const { colors } = useZudTheme();
  const base = colors[BASE_COLORS.find(key => key === color) ?? 'primary'];
  const pale = lighten(base, 0.85);
  const loadingColor = base === colors.accent ? colors.accentLoading : colors.primaryLoading;
  const restingColor = loading ? loadingColor : colors.surface;
  const labelColor = disabled ? MUTED : base;
  const whiteLabelColor = disabled ? MUTED : colors.white;

  return {
    contained: {
      container: { backgroundColor: disabled ? colors.disabled : base },
      containerPressed: { backgroundColor: lighten(base, 0.2) },
      label: { color: whiteLabelColor },
      iconColor: whiteLabelColor,
    },
    outlined: {
      container: {
        borderWidth: 1,
        borderColor: lighten(base, 0.3),
        backgroundColor: disabled ? colors.background : restingColor,
      },
      containerPressed: { backgroundColor: pale },
      label: { color: labelColor },
      iconColor: labelColor,
    },
    text: {
      container: {},
      containerPressed: { backgroundColor: pale },
      label: { color: labelColor },
      iconColor: labelColor,
    },
  };
}

const BASE_COLORS = ['accent', 'accentDark', 'primaryDark'] as const;
const MUTED = 'rgba(0, 0, 0, 0.32)';
