import { useIsFocused } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState } from 'react';
import { Image, View } from 'react-native';
import NativeMapView, { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import type { MapMarkerProps, MapViewProps } from './MapProps';

export type { MapHandle, MapPoint, MapRegion } from './MapProps';

export function MapView({ ref, userPosition: _, height, ...props }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(ref, () => ({
    moveTo: (region, duration) => map.current?.animateToRegion(region, duration),
  }));

  // On Android a map whose screen was left while it still loaded would never show a marker. So it begins anew.
  const isInFront = useIsFocused();
  const [isReady, setIsReady] = useState(false);
  if (!isInFront && !isReady) return <View style={{ height }} />;

  return (
    <NativeMapView
      {...props}
      ref={map}
      onMapReady={() => setIsReady(true)}
      mapType="standard"
      showsUserLocation
      loadingEnabled
      // Android would centre the map a second time, and offer buttons that leave the app.
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      style={{ width: '100%', height }}
    />
  );
}

export function MapMarker({ position, image, size, lift, showsTitle, imageTestID, ...props }: MapMarkerProps) {
  const marker = useRef<NativeMarker>(null);
  // The map shows a picture of the marker. It takes new ones as long as it is told that the marker still changes.
  const [isDrawn, setIsDrawn] = useState(false);

  return (
    <Marker
      {...props}
      ref={marker}
      coordinate={position}
      tracksViewChanges={!isDrawn}
      // The same place in the terms of iOS and of Android.
      centerOffset={{ x: 0, y: -lift }}
      anchor={{ x: 0.5, y: 0.5 + lift / size }}
    >
      <Image
        testID={imageTestID}
        source={image}
        resizeMode="contain"
        // Android would fade the image in, and the map keep a picture of the beginning.
        fadeDuration={0}
        onLoadEnd={() => {
          setIsDrawn(true);
          if (showsTitle) marker.current?.showCallout();
        }}
        style={{ width: size, height: size }}
      />
    </Marker>
  );
}
