import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
import { MountWhenSeen } from '../MountWhenSeen';
import type { HeatMapProps } from './HeatLayerMap';
import { MAP_HEIGHT } from './mapHeight';

const HeatLayerMap = lazy(() => import('./HeatLayerMap'));

const standIn = <Skeleton width="100%" height={`${MAP_HEIGHT}px`} />;

/** Weighted points on a world map, centred on the first. The library loads once it is to be seen. */
export const HeatMap = (props: HeatMapProps) => (
  <MountWhenSeen standIn={standIn}>
    <Suspense fallback={standIn}>
      <HeatLayerMap {...props} />
    </Suspense>
  </MountWhenSeen>
);
