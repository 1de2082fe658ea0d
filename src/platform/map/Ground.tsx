import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { drawGround } from './drawGround';
import { type Country, countriesOf } from './outlines';
import type { Camera, Point, Size } from './projection';

/** Read once, and only when a map is shown. */
let world: Promise<Country[]> | undefined;

async function readWorld(): Promise<Country[]> {
  const { default: outlines } = await import('world-atlas/countries-50m.json');
  return countriesOf(outlines);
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
  const [countries, setCountries] = useState<readonly Country[]>([]);
  useEffect(() => {
    world ??= readWorld();
    // Without the neighbours, the city is still there.
    world.then(setCountries, () => {
      world = undefined;
    });
  }, []);

  useLayoutEffect(() => {
    const pen = canvas.current?.getContext('2d');
    if (!canvas.current || !pen || !width) return;
    const sharpness = window.devicePixelRatio;
    canvas.current.width = width * sharpness;
    canvas.current.height = height * sharpness;
    pen.scale(sharpness, sharpness);
    drawGround({ pen, camera, width, height }, countries, markers);
  });

  return <canvas ref={canvas} aria-hidden style={{ position: 'absolute', inset: 0, width, height }} />;
}
