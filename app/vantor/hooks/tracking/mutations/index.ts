export { useTrackPluginView } from './useTrackPluginView';
