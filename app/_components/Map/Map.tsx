import 'leaflet/dist/leaflet.css';
import { useTranslation } from 'app/_translate/TranslationContext';
import { control, type LatLngLiteral, Map as Leaflet, tileLayer } from 'leaflet';
import { CONFIG } from 'lib/config';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useEffect, useEffectEvent, useRef } from 'react';
import { landLayer } from './land';
import { MAP_HEIGHT } from './mapHeight';

export const DEFAULT_ZOOM = 2;
/** The bundled land is too coarse to zoom in further. */
const MAX_LAND_ZOOM = 5;

interface MapProps {
  /** The map's accessible name. */
  label: string;
  defaultCenter?: LatLngLiteral;
  /** Called once, to add layers. */
  onApiLoaded?: (api: { map: Leaflet }) => void;
}

/** A world map from the configured tile server, or else from bundled outlines. Import it lazily. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: this module doesn't use the built-in Map
export function Map({ label, defaultCenter = { lat: 0, lng: 0 }, onApiLoaded }: MapProps) {
  const { translate } = useTranslation();
  const box = useRef<HTMLElement>(null);

  const createMap = useEffectEvent((element: HTMLElement) => {
    const { url, key, attribution } = CONFIG.mapTiles;
    const map = new Leaflet(element, {
      center: defaultCenter,
      zoom: DEFAULT_ZOOM,
      minZoom: 1,
      maxZoom: url ? undefined : MAX_LAND_ZOOM,
      maxBounds: [
        [-85, -270],
        [85, 270],
      ],
      // The wheel scrolls the page.
      scrollWheelZoom: false,
      // An animation that ends after unmounting throws.
      zoomAnimation: false,
      zoomControl: false,
      attributionControl: false,
    });
    control
      .zoom({ zoomInTitle: translate('map_zoom_in'), zoomOutTitle: translate('map_zoom_out') })
      .addTo(map);
    if (url) {
      control.attribution({ prefix: false }).addTo(map);
      tileLayer(url.replace('{key}', encodeURIComponent(key)), { attribution }).addTo(map);
    } else {
      landLayer().addTo(map);
    }
    onApiLoaded?.({ map });
    return map;
  });

  useEffect(() => {
    if (!box.current) return;
    const map = createMap(box.current);
    // Leaflet only watches the window, but a pane also resizes on its own.
    const observer = new ResizeObserver(() => map.invalidateSize());
    observer.observe(box.current);
    return () => {
      observer.disconnect();
      map.remove();
    };
  }, []);

  return (
    <Frame>
      <section ref={box} aria-label={label} />
    </Frame>
  );
}

/** Styles its child, because Leaflet owns the class names of the map's element. */
const Frame = styled.div`
  isolation: isolate;

  .leaflet-container {
    height: ${MAP_HEIGHT}px;
    background: ${neutral(50)};
    font-family: inherit;
    outline-offset: -2px;
  }
  .land {
    fill: ${neutral(300)};
    stroke: none;
  }
  .leaflet-overlay-pane .leaflet-heatmap-layer {
    z-index: 300;
    opacity: 0.7;
  }
  .leaflet-bar a {
    border-color: ${neutral(200)};
    background: ${white};
    color: ${neutral(600)};
    &:is(:hover, :focus) {
      background: ${neutral(100)};
    }
    &.leaflet-disabled {
      color: ${neutral(300)};
    }
  }
`;
