export { useTrackPluginView } from './useTrackPluginView';
export { useTrackUserVideoViewTime } from './useTrackUserVideoViewTime';
