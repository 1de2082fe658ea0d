import { lazy, Suspense } from 'react';
import type { MapViewProps } from './mapProps';

/** Comes with the first page that shows a map. */
const DrawnMap = lazy(() => import('./drawn'));

export const MapView = (map: MapViewProps) => (
  <Suspense>
    <DrawnMap {...map} />
  </Suspense>
);
