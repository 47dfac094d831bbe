import type { Layer } from 'leaflet';
import { HeatLayer } from 'leaflet.heat';
import { gradient, type HeatMapRow, maxIntensity } from './heat';
import { DEFAULT_ZOOM, Map as WorldMap } from './Map';

function heatLayerOf(rows: readonly HeatMapRow[]) {
  const layer = new HeatLayer(
    rows.map(({ latitude, longitude, deviations }) => [latitude, longitude, deviations]),
    // Points fade at each zoom level below `maxZoom`.
    { gradient, radius: 25, max: maxIntensity(rows), maxZoom: DEFAULT_ZOOM },
  );
  // The plugin's types extend the generic Layer of Leaflet 2, which version 1 doesn't have.
  return layer as HeatLayer & Layer;
}

export interface HeatMapProps {
  /** The map's accessible name. */
  label: string;
  /** Read once: give the map a `key` to show other rows. */
  data: readonly HeatMapRow[];
}

export default function HeatLayerMap({ label, data }: HeatMapProps) {
  const [first] = data;
  return (
    <WorldMap
      label={label}
      defaultCenter={first && { lat: first.latitude, lng: first.longitude }}
      onApiLoaded={({ map }) => map.addLayer(heatLayerOf(data))}
    />
  );
}
