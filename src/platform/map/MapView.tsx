import { lazy, Suspense } from 'react';
import { Colors } from '../../theme/colors';
import type { MapViewProps } from './mapProps';

/** Comes with the first page that shows a map. */
const DrawnMap = lazy(() => import('./drawn'));

export const MapView = (map: MapViewProps) => (
  <Suspense fallback={<div style={{ position: 'absolute', inset: 0, background: Colors.Gray_3 }} />}>
    <DrawnMap {...map} />
  </Suspense>
);
