import { type PointerEvent, type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { closestAt } from './drawGround';
import type { View } from './place';
import { between, type Camera, cameraAt, type Point, pulled, type Size } from './projection';

const GLIDE = 450;
/** Less movement than this is a tap. */
const STEADY = 6;

const framed = (view: View): Camera => cameraAt({ ...view, zoom: Math.min(view.zoom, closestAt(view)) });

const middleOf = (points: readonly Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const spread = ([first, second]: readonly Point[]) =>
  first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 1;

/** Where something happens, from the upper left corner of the map. */
export function pointOf({ clientX, clientY }: { clientX: number; clientY: number }, frame: Element | null): Point {
  const { left, top } = frame?.getBoundingClientRect() ?? { left: 0, top: 0 };
  return { x: clientX - left, y: clientY - top };
}

function useSize(frame: RefObject<Element | null>): Size {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  useLayoutEffect(() => {
    if (!frame.current) return;
    const observer = new ResizeObserver(([entry]) => entry && setSize(entry.contentRect));
    observer.observe(frame.current);
    return () => observer.disconnect();
  }, [frame]);
  return size;
}

/** What a map shows, and how hands, wheels and the page itself change it. */
export function useCamera(view: View, frame: RefObject<HTMLElement | null>, onDrag?: () => void) {
  const size = useSize(frame);
  const [camera, setCamera] = useState(() => framed(view));
  const latest = useRef({ camera, size });
  latest.current = { camera, size };
  const gliding = useRef(0);
  const fingers = useRef(new Map<number, Point>());
  const isDragged = useRef(false);

  const glideTo = useCallback((to: Camera) => {
    cancelAnimationFrame(gliding.current);
    const from = latest.current.camera;
    const began = performance.now();
    const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : GLIDE;
    const step = () => {
      const share = Math.min((performance.now() - began) / duration, 1);
      setCamera(between(from, to, share * share * (3 - 2 * share)));
      if (share < 1) gliding.current = requestAnimationFrame(step);
    };
    step();
  }, []);
  const last = useRef(view);
  useEffect(() => {
    if (view !== last.current) glideTo(framed(view));
    last.current = view;
  }, [view, glideTo]);
  useEffect(() => () => cancelAnimationFrame(gliding.current), []);

  /** Zooms while the same place stays under the point. */
  const zoomAt = (point: Point, steps: number) =>
    glideTo(pulled(latest.current.camera, latest.current.size, point, point, steps));

  // React hears the wheel too late to keep the page itself from scrolling.
  useEffect(() => {
    const element = frame.current;
    function turn(event: WheelEvent) {
      event.preventDefault();
      cancelAnimationFrame(gliding.current);
      const point = pointOf(event, element);
      const steps = -event.deltaY / (event.ctrlKey ? 60 : 300);
      setCamera(now => pulled(now, latest.current.size, point, point, steps));
    }
    element?.addEventListener('wheel', turn, { passive: false });
    return () => element?.removeEventListener('wheel', turn);
  }, [frame]);

  const release = (event: PointerEvent) => void fingers.current.delete(event.pointerId);
  function touch(event: PointerEvent) {
    cancelAnimationFrame(gliding.current);
    if (fingers.current.size === 0) isDragged.current = false;
    fingers.current.set(event.pointerId, pointOf(event, frame.current));
  }
  function drag(event: PointerEvent) {
    const last = fingers.current.get(event.pointerId);
    // A mouse may have been let go elsewhere.
    if (event.buttons === 0) release(event);
    if (!last || event.buttons === 0) return;
    const point = pointOf(event, frame.current);
    if (!isDragged.current) {
      if (Math.hypot(point.x - last.x, point.y - last.y) < STEADY) return;
      isDragged.current = true;
      onDrag?.();
    }
    // Only now: a press on a marker must stay the marker's.
    frame.current?.setPointerCapture(event.pointerId);
    const before = [...fingers.current.values()];
    fingers.current.set(event.pointerId, point);
    const after = [...fingers.current.values()];
    const steps = Math.log2(spread(after) / spread(before));
    setCamera(now => pulled(now, size, middleOf(before), middleOf(after), steps));
  }

  return {
    camera,
    size,
    glideTo,
    zoomAt,
    /** Whether the last touch moved the map, and so was no press. */
    wasDragged: () => isDragged.current,
    gestures: { onPointerDown: touch, onPointerMove: drag, onPointerUp: release, onPointerCancel: release },
  };
}
