import type { PluginType } from '../query/PluginType';

/** A plugin's editable settings. Omitted fields are left unchanged. */
export interface PluginSettings {
  options?: unknown;
  type?: PluginType;
  /** Whom the plugin is for. */
  acl?: unknown;
  label?: string;
}
