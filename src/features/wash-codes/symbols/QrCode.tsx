import { PixelRatio, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { encode } from 'uqr';
import { drawModules } from './drawModules';
import { snapToPixels } from './snapToPixels';

type QrCodeProps = {
  value: string;
  /** Of the symbol, in points. Around it lies the white edge that readers need. */
  size: number;
  testID?: string;
};

export function QrCode({ value, size, testID }: QrCodeProps) {
  const { data } = encode(value, { ecc: 'M', boostEcc: true, border: 0 });
  const module = snapToPixels(size / data.length, PixelRatio.get());
  const side = module * data.length;

  return (
    <View
      testID={testID}
      accessible
      role="img"
      aria-label="QR code"
      style={{ padding: QUIET_MODULES * module, backgroundColor: 'white' }}
    >
      <Svg width={side} height={side} viewBox={`0 0 ${data.length} ${data.length}`}>
        <Path d={drawModules(data)} fill="black" />
      </Svg>
    </View>
  );
}

const QUIET_MODULES = 4;
