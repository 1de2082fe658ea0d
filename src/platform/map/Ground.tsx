/*
 * Paints the ground of the map on a canvas, first without the world's countries and again once
 * their outlines have loaded. The maps share one promise for the outlines; a failed load clears
 * it, so the next map that mounts tries again.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { namesOf } from './countryNames';
import { drawGround, type World } from './drawGround';
import { countriesOf } from './outlines';
import type { Camera, Point, Size } from './projection';

/** Read once, and only when a map is shown. */
let world: Promise<World> | undefined;

const unknown: World = { countries: [], names: [] };

async function readWorld(): Promise<World> {
  const { default: outlines } = await import('world-atlas/countries-50m.json');
  const countries = countriesOf(outlines);
  return { countries, names: namesOf(countries) };
}

interface GroundProps {
  camera: Camera;
  size: Size;
  /** Where names would be covered. */
  markers: readonly Point[];
}

/** Land and sea, streets and names. */
export function Ground({ camera, size: { width, height }, markers }: GroundProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [drawn, setDrawn] = useState(unknown);
  useEffect(() => {
    world ??= readWorld();
    // Without the neighbours, the city is still there.
    world.then(setDrawn, () => {
      world = undefined;
    });
  }, []);

  // Has no dependencies, so it paints after every render and before the browser shows it: ground
  // and markers change together.
  useLayoutEffect(() => {
    const pen = canvas.current?.getContext('2d');
    if (!canvas.current || !pen || !width) return;
    // At a ratio of 2, a width of 400 gets 800 canvas pixels, and the scale lets drawing go on in
    // units of 400. Setting the canvas width also clears it and resets the scale, so scales don't
    // multiply from one paint to the next.
    const sharpness = window.devicePixelRatio;
    canvas.current.width = width * sharpness;
    canvas.current.height = height * sharpness;
    pen.scale(sharpness, sharpness);
    drawGround({ pen, camera, width, height }, drawn, markers);
  });

  return <canvas ref={canvas} aria-hidden style={{ position: 'absolute', inset: 0, width, height }} />;
}
