import { View } from 'react-native';
import type { ZudColorKey } from '@/core';
import type { ZudTextType } from '@/ui/text/useZudFontSize';
import { ZudText } from '@/ui/text/ZudText';

type ZudTileLabelProps = {
  label?: string;
  size?: keyof typeof HEIGHTS;
  color?: ZudColorKey;
  fontSize?: ZudTextType;
};

/** The labels of neighbouring tiles stand at the same height. */
export function ZudTileLabel({ label, size = 'small', color, fontSize }: ZudTileLabelProps) {
  return (
    <View
      style={{
        width: '100%',
        paddingHorizontal: 4,
        minHeight: HEIGHTS[size] ?? HEIGHTS.small,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <ZudText.BodySm
        fontWeight="bold"
        align="center"
        textTransform="uppercase"
        color={color}
        fontSize={fontSize}
        style={{ maxWidth: '100%' }}
      >
        {label}
      </ZudText.BodySm>
    </View>
  );
}

const HEIGHTS = { small: 70, medium: 100, large: 130 };
