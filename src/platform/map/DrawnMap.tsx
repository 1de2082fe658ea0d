/*
 * Draws a map from a canvas for the ground, with the markers and the dot for the user's place as
 * elements above it. Places become screen points through the one camera and size that useCamera
 * gives, so ground and markers move together. Taps and keys go the other way: they move the
 * camera, or a tap is turned back into a place for onPress.
 */
import { type KeyboardEvent, type MouseEvent, useEffect, useRef, useState } from 'react';
import { Colors } from '../../theme/colors';
import { fontOf } from '../../theme/theme';
import { Ground } from './Ground';
import type { MapMarker, MapViewProps } from './mapProps';
import { flat, fromScreen, type Point, placeAt, pulled, toScreen } from './projection';
import { pointOf, useCamera } from './useCamera';

/** A tap that no second one follows within this time is a single one. */
const DOUBLE_TAP = 250;

const STEP = 80;
/**
 * How far the ground is pulled, so the signs are opposite to the way one looks: ArrowRight pulls
 * it 80 pixels to the left and shows more of the right.
 */
const steps: Partial<Record<string, Point>> = {
  ArrowLeft: { x: STEP, y: 0 },
  ArrowRight: { x: -STEP, y: 0 },
  ArrowUp: { x: 0, y: STEP },
  ArrowDown: { x: 0, y: -STEP },
};

/** A map that is drawn here: it needs no key and no network, and knows the charity's city and the world's countries. */
export default function DrawnMap({ label, view, markers = [], here, onPress, onDrag }: MapViewProps) {
  const frame = useRef<HTMLElement>(null);
  const { camera, size, glideTo, zoomAt, wasDragged, gestures } = useCamera(view, frame, onDrag);
  const [openMarker, setOpenMarker] = useState<MapMarker['id']>();
  const tap = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A tap that still waits when the map is taken away must not call onPress afterwards.
  useEffect(() => () => clearTimeout(tap.current), []);

  // Asks for nothing but a place, so the user's own place can go through it like a marker.
  const spotOf = ({ place }: Pick<MapMarker, 'place'>) => toScreen(camera, size, flat(place));
  const middle = { x: size.width / 2, y: size.height / 2 };

  function press(event: MouseEvent) {
    // The browser sends a click at the end of a drag too, and that is no tap.
    if (wasDragged()) return;
    const point = pointOf(event, frame.current);
    // The second click of a double tap cancels the onPress that the first has put off.
    clearTimeout(tap.current);
    // The browser counts clicks in quick succession in detail: the second has 2 and zooms in one
    // step about the point that was tapped.
    if (event.detail > 1) return zoomAt(point, 1);
    setOpenMarker(undefined);
    // Uses the camera and size of the render in which the tap was made, so the place is the one
    // that was under the finger even if the map moves while it waits.
    tap.current = setTimeout(() => onPress?.(placeAt(fromScreen(camera, size, point))), DOUBLE_TAP);
  }
  function pressKey(event: KeyboardEvent) {
    // Keys pressed on a marker's button bubble up to here, and belong to the button.
    if (event.target !== event.currentTarget) return;
    const step = steps[event.key];
    if (step) glideTo(pulled(camera, size, middle, { x: middle.x + step.x, y: middle.y + step.y }));
    else if (event.key === '+' || event.key === '-') zoomAt(middle, event.key === '+' ? 1 : -1);
    else return;
    // Reached only by keys that the map has used: arrows would scroll the page as well, while Tab
    // and others keep their effect.
    event.preventDefault();
  }

  return (
    <section
      ref={frame}
      aria-label={label}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: arrow keys move the map, as hands do.
      tabIndex={0}
      style={styles.frame}
      {...gestures}
      onClick={press}
      onKeyDown={pressKey}
    >
      <Ground camera={camera} size={size} markers={[...markers, ...(here ? [{ place: here }] : [])].map(spotOf)} />
      {here && <span aria-hidden style={{ ...styles.here, ...centred(toScreen(camera, size, flat(here))) }} />}
      {markers.map(marker => (
        <Marker
          key={marker.id}
          {...marker}
          at={spotOf(marker)}
          isOpen={marker.id === openMarker}
          onOpen={() => setOpenMarker(now => (now === marker.id ? undefined : marker.id))}
        />
      ))}
    </section>
  );
}

/**
 * The first translate puts the element's top left corner on the point, the second pulls it back by
 * half its own size.
 */
const centred = ({ x, y }: Point) => ({ transform: `translate(${x}px, ${y}px) translate(-50%, -50%)` });

interface MarkerProps extends MapMarker {
  /**
   * In pixels from the top left corner of the frame.
   */
  at: Point;
  isOpen: boolean;
  /**
   * Closes the bubble again if it is open.
   */
  onOpen(): void;
}

function Marker({ label, text, picture, height, onPress, at, isOpen, onOpen }: MarkerProps) {
  function press(event: MouseEvent) {
    // The click would go on to the map, whose own press closes the bubble just opened and puts off
    // an onPress for the place beneath.
    event.stopPropagation();
    // A marker with its own onPress never opens a bubble, so aria-expanded is left out for it.
    (onPress ?? onOpen)();
  }
  // With a height the picture stands with its foot on the place, without one it is centred there.
  // The bubble is positioned absolutely, so opening it doesn't change the size that the
  // percentages refer to.
  const shift = `translate(${at.x}px, ${at.y}px) translate(-50%, ${height ? '-100%' : '-50%'})`;
  return (
    <div style={{ ...styles.marker, transform: shift, zIndex: isOpen ? 1 : undefined }}>
      {isOpen && (
        <div role="status" style={styles.bubble}>
          <div style={{ fontFamily: fontOf('Meduim') }}>{label}</div>
          {text}
        </div>
      )}
      <button
        type="button"
        aria-label={label}
        aria-expanded={onPress ? undefined : isOpen}
        onClick={press}
        style={styles.button}
      >
        {picture}
      </button>
    </div>
  );
}

/**
 * touchAction 'none' keeps the browser from taking a finger's drag or pinch as scrolling or
 * zooming the page.
 */
const styles = {
  frame: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    touchAction: 'none',
    userSelect: 'none',
    cursor: 'grab',
  },
  marker: { position: 'absolute', left: 0, top: 0, display: 'flex', flexDirection: 'column', alignItems: 'center' },
  button: { padding: 0, border: 0, background: 'none', cursor: 'pointer', touchAction: 'none' },
  bubble: {
    position: 'absolute',
    bottom: 'calc(100% + 8px)',
    width: 'max-content',
    maxWidth: 220,
    padding: '8px 12px',
    borderRadius: 12,
    background: Colors.White,
    boxShadow: '0 2px 10px #00203933',
    color: Colors.Black,
    font: `14px "${fontOf('Regular')}"`,
  },
  here: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: 14,
    height: 14,
    borderRadius: 10,
    border: `3px solid ${Colors.White}`,
    background: Colors.Tertiary02_500,
    boxShadow: `0 0 0 8px ${Colors.Tertiary02_500}33, 0 1px 4px #00203966`,
  },
} as const;
