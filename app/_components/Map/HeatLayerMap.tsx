import type { HeatMapRow } from './heat';
import { heatLayerOf } from './heatLayer';
import { Map as WorldMap } from './Map';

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
