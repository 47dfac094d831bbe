import type { PluginType } from '../query/PluginType';

/** What administrators set about a plugin. What is absent stays as it is. */
export interface PluginSettings {
  options?: unknown;
  type?: PluginType;
  /** Whom the plugin is for. */
  acl?: unknown;
  label?: string;
}
