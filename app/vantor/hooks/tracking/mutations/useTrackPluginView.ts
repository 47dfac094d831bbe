import { getWirecall } from 'app/_helpers/wirecall';
import { useCallback } from 'react';

/** Counts a visit to a plugin's page. */
export function useTrackPluginView({ linkId }: { linkId: number | string }) {
  const trackPluginView = useCallback(
    () => getWirecall().put(`/pluginlink/${linkId}/track.json`),
    [linkId],
  );
  return { trackPluginView };
}
