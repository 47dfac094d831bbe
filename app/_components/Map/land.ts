import { polygon } from 'leaflet';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'world-atlas/land-110m.json?raw';
import { unwrapRing } from './unwrapRing';

const topology: Topology<{ land: GeometryCollection }> = JSON.parse(atlas);

const polygons = feature(topology, topology.objects.land)
  .features.flatMap(({ geometry }) =>
    geometry.type === 'MultiPolygon' ? geometry.coordinates : [],
  )
  .map((rings) => rings.map(unwrapRing));

/** Rings that cross the date line lie beyond either edge, so the world is repeated on both sides. */
const COPIES = [-360, 0, 360];

/** The bundled outlines of the continents, for a map without a tile server. */
export const landLayer = () =>
  polygon(
    COPIES.flatMap((offset) =>
      polygons.map((rings) =>
        rings.map((ring) => ring.map(([lng = 0, lat = 0]) => ({ lat, lng: lng + offset }))),
      ),
    ),
    { className: 'land', interactive: false, weight: 1, fillOpacity: 1, fillRule: 'nonzero' },
  );
