import { createContext, use, useImperativeHandle, useState } from 'react';
import { type GestureResponderEvent, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { fitRegion, type MapSize, panRegion, toOffset, toStreets, zoomRegion } from './drawnMap';
import type { MapMarkerProps, MapRegion, MapViewProps } from './MapProps';

export type { MapHandle, MapPoint, MapRegion } from './MapProps';

const VisibleRegion = createContext<MapRegion | undefined>(undefined);

/** Browsers get a drawn map: some streets, the sites among them, and no pictures from elsewhere. */
export function MapView({
  ref,
  initialRegion,
  onRegionChangeComplete,
  userPosition,
  height,
  accessibilityLabel,
  testID,
  children,
}: MapViewProps) {
  const [region, setRegion] = useState(initialRegion);
  const [size, setSize] = useState<MapSize>();
  const [drag, setDrag] = useState<{ x: number; y: number; from: MapRegion }>();
  const visible = fitRegion(region, size);

  const moveTo = (next: MapRegion, newSize = size) => {
    setRegion(next);
    onRegionChangeComplete(fitRegion(next, newSize));
  };
  useImperativeHandle(ref, () => ({ moveTo: next => moveTo(next) }));

  const startDrag = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    setDrag({ x: pageX, y: pageY, from: visible });
  const followDrag = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (drag && size) setRegion(panRegion(drag.from, size, pageX - drag.x, pageY - drag.y));
  };

  return (
    <View
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      onLayout={({ nativeEvent: { layout } }) => {
        setSize(layout);
        moveTo(region, layout);
      }}
      onStartShouldSetResponder={() => true}
      onResponderGrant={startDrag}
      onResponderMove={followDrag}
      onResponderRelease={() => moveTo(region)}
      style={[styles.map, { height }]}
    >
      {toStreets(visible).map(({ key, ...place }) => (
        <View key={key} style={[styles.street, place]} />
      ))}
      <VisibleRegion value={visible}>
        {userPosition && <View style={[styles.user, toOffset(userPosition, visible)]} />}
        {children}
      </VisibleRegion>
      <View style={styles.zoom}>
        <ZoomButton label="Zoom in" sign="+" onPress={() => moveTo(zoomRegion(visible, 0.5))} />
        <ZoomButton label="Zoom out" sign="−" onPress={() => moveTo(zoomRegion(visible, 2))} />
      </View>
    </View>
  );
}

export function MapMarker({
  position,
  title,
  description,
  image,
  size,
  lift,
  showsTitle,
  onPress,
  ...ids
}: MapMarkerProps) {
  const region = use(VisibleRegion);
  if (!region) return null;
  return (
    <Pressable
      testID={ids.testID}
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${description}`}
      onPress={onPress}
      style={[
        { position: 'absolute', width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2 - lift },
        toOffset(position, region),
      ]}
    >
      <Image testID={ids.imageTestID} source={image} resizeMode="contain" style={{ width: size, height: size }} />
      {showsTitle && (
        <View style={styles.bubble}>
          <Text style={styles.bubbleText}>{title}</Text>
        </View>
      )}
    </Pressable>
  );
}

type ZoomButtonProps = { label: string; sign: string; onPress: () => void };

function ZoomButton({ label, sign, onPress }: ZoomButtonProps) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.zoomButton}>
      <Text style={styles.zoomSign}>{sign}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  map: { width: '100%', overflow: 'hidden', backgroundColor: '#eceae4' },
  street: { position: 'absolute', backgroundColor: 'white' },
  user: {
    position: 'absolute',
    width: 16,
    height: 16,
    marginLeft: -8,
    marginTop: -8,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: 'white',
    backgroundColor: '#1a73e8',
  },
  bubble: {
    position: 'absolute',
    bottom: '110%',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  bubbleText: { fontSize: 14 },
  zoom: { position: 'absolute', right: 8, bottom: 8, gap: 4 },
  zoomButton: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'white',
  },
  zoomSign: { fontSize: 24, lineHeight: 28, color: '#444444' },
});
