import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';
import { EkText } from '@/ui/text/EkText';
import type { IntervalDatum } from './calculateIntervalProgress';

type MarkerLook = {
  /** The diameter of the markers. */
  size?: number;
  connectorColor?: ZudColorType;
  labelColor?: string;
};

type ZudIntervalConnectorsProps = MarkerLook & {
  intervalData: IntervalDatum[];
  /** Of one segment, in percent of the row. */
  intervalWidth: number;
};

/** The markers at the start of a row of segments and at the end of each. */
export function ZudIntervalConnectors({ intervalData, intervalWidth, size = 12, ...look }: ZudIntervalConnectorsProps) {
  const markers = [{ interval: 0, progress: 1 }, ...intervalData];
  return markers.map(({ interval, progress }, index) => (
    <View
      key={interval}
      testID={index ? TEST_IDS.ZudIntervalConnectors_View_OtherConnectors : TEST_IDS.ZudIntervalConnectors_View_Initial}
      style={{ position: 'absolute', left: `${index * intervalWidth}%`, marginLeft: -size / 2 }}
    >
      <ZudIntervalConnector interval={interval} complete={progress === 1} size={size} {...look} />
    </View>
  ));
}

type ZudIntervalConnectorProps = MarkerLook & { interval: number; complete: boolean };

export function ZudIntervalConnector({
  interval,
  complete,
  size = 12,
  connectorColor = 'primary',
  labelColor,
}: ZudIntervalConnectorProps) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.ZudIntervalConnector_View_Ancestor} style={{ alignItems: 'center', width: size }}>
      <EkText
        testID={TEST_IDS.ZudIntervalConnectors_EkText_Interval}
        size={10}
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.2}
        style={{
          position: 'absolute',
          top: -16,
          width: 35,
          maxWidth: 35,
          textAlign: 'center',
          fontWeight: '600',
          color: labelColor ?? colors.white,
        }}
      >
        {interval.toLocaleString()}
      </EkText>
      <ZudIntervalConnectorCircle complete={complete} size={size} colorType={connectorColor} />
    </View>
  );
}

type ZudIntervalConnectorCircleProps = { complete: boolean; size: number; colorType?: ZudColorType };

export function ZudIntervalConnectorCircle({ complete, size, colorType = 'primary' }: ZudIntervalConnectorCircleProps) {
  const { colors } = useZudTheme();
  const getZudColor = useGetZudColor();
  const inner = size - 4;
  return (
    <View
      testID={TEST_IDS.ZudIntervalConnectorCircle_View_Ancestor}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: complete ? colors.white : colors.grayMedium,
      }}
    >
      <View
        testID={TEST_IDS.ZudIntervalConnectorCircle_View_Container}
        style={{
          width: inner,
          height: inner,
          borderRadius: inner / 2,
          backgroundColor: complete ? getZudColor(colorType, 'medium') : colors.white,
        }}
      />
    </View>
  );
}
