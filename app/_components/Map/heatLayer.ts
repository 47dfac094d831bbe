import type { Layer } from 'leaflet';
import { HeatLayer } from 'leaflet.heat';
import { gradient, type HeatMapRow, maxIntensity } from './heat';
import { DEFAULT_ZOOM } from './Map';

export function heatLayerOf(rows: readonly HeatMapRow[]) {
  const layer = new HeatLayer(
    rows.map(({ latitude, longitude, deviations }) => [latitude, longitude, deviations]),
    // Points fade at each zoom level below `maxZoom`.
    { gradient, radius: 25, max: maxIntensity(rows), maxZoom: DEFAULT_ZOOM },
  );
  // The plugin's types extend the generic Layer of Leaflet 2, which version 1 doesn't have.
  return layer as HeatLayer & Layer;
}
