import { polygon } from 'leaflet';
import { merge } from 'topojson-client';
import atlas from 'world-atlas/land-110m.json?raw';
import { unwrapRing } from './unwrapRing';

const topology = JSON.parse(atlas);
const polygons = merge(topology, topology.objects.land.geometries).coordinates.map((rings) =>
  rings.map(unwrapRing),
);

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
