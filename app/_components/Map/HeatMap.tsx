import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
import type { HeatMapProps } from './HeatLayerMap';
import { MAP_HEIGHT } from './mapHeight';

const HeatLayerMap = lazy(() => import('./HeatLayerMap'));

/** Weighted points on a world map, centred on the first. The library loads on first use. */
export const HeatMap = (props: HeatMapProps) => (
  <Suspense fallback={<Skeleton width="100%" height={`${MAP_HEIGHT}px`} />}>
    <HeatLayerMap {...props} />
  </Suspense>
);
