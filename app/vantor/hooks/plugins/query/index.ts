export { PluginType } from './PluginType';
export { useAllPlugins } from './useAllPlugins';
export { usePlugins } from './usePlugins';
