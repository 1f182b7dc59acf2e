import { PixelRatio, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { EkText } from '@/ui';
import { drawModules } from './drawModules';
import { encodeCode128 } from './encodeCode128';
import { snapToPixels } from './snapToPixels';

type BarCodeProps = {
  value: string;
  /** Of the narrowest bar, in points, as long as the whole fits into `maxWidth`. */
  barWidth: number;
  height: number;
  /** Of the bars. Around them lies the white edge that readers need. */
  maxWidth: number;
  testID?: string;
};

/** A Code 128. */
export function BarCode({ value, barWidth, height, maxWidth, testID }: BarCodeProps) {
  const bars = encodeCode128(value);
  if (!bars.length) return <EkText size={24}>{value}</EkText>;

  const module = snapToPixels(Math.min(barWidth, maxWidth / bars.length), PixelRatio.get());

  return (
    <View
      testID={testID}
      accessible
      role="img"
      aria-label="Bar code"
      style={{ paddingHorizontal: QUIET_MODULES * module, paddingVertical: 8, backgroundColor: 'white' }}
    >
      <Svg width={module * bars.length} height={height} viewBox={`0 0 ${bars.length} 1`} preserveAspectRatio="none">
        <Path d={drawModules([bars])} fill="black" />
      </Svg>
    </View>
  );
}

const QUIET_MODULES = 10;
