/*
 * Shows the phone's own map for the same props that the browser's drawn map takes. A view becomes
 * a region, once as the initial one and later as the goal of an animation when the caller passes
 * another view. Between those, the map stays where the user has moved it. A press on a marker is
 * kept from counting as one on the map too.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { Colors } from '../../theme/colors';
import type { MapViewProps } from './mapProps';
import { type View, WORLD } from './place';

const middle = { x: 0.5, y: 0.5 };
/**
 * In shares of the picture's size: the middle of its lower edge.
 */
const foot = { x: 0.5, y: 1 };

/** Both phones' maps understand how much they are to show, but not each other's steps of zoom. */
const regionOf = ({ latitude, longitude, zoom }: View, width: number) => ({
  latitude,
  longitude,
  latitudeDelta: 0.0001,
  longitudeDelta: (360 * width) / (WORLD * 2 ** zoom),
});

/** The phone's own map. */
export function MapView({ label, view, markers = [], here, onPress, onDrag }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const last = useRef(view);
  // The region's span of longitude grows with the width, and one more step of zoom halves it.
  const { width } = useWindowDimensions();
  useEffect(() => {
    // Views are compared by identity: a new object with the same numbers starts the animation, a
    // change of width alone doesn't. Nor does the first run, since last begins with the same view.
    if (view !== last.current) map.current?.animateToRegion(regionOf(view, width), 450);
    last.current = view;
  }, [view, width]);
  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      initialRegion={regionOf(view, width)}
      showsUserLocation={Boolean(here)}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      loadingEnabled
      loadingIndicatorColor={Colors.Primary}
      onPress={({ nativeEvent: { action, coordinate } }) => action !== 'marker-press' && onPress?.(coordinate)}
      onPanDrag={onDrag}
    >
      {markers.map(({ id, place, label: title, text, picture, height, onPress: press }) => (
        <Marker
          key={id}
          coordinate={place}
          // Google's map reads the first, Apple's the second.
          anchor={height ? foot : middle}
          centerOffset={height ? { x: 0, y: -height / 2 } : undefined}
          accessibilityLabel={title}
          title={press ? undefined : title}
          description={press ? undefined : text}
          onPress={press}
        >
          {picture}
        </Marker>
      ))}
    </NativeMap>
  );
}
