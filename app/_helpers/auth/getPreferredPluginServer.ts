import { DEFAULT_PLUGIN_SERVER } from 'lib/config';
import type { AppSettings } from 'lib/settings/types';

interface Choice {
  appSettings: Pick<AppSettings, 'trusted_plugin_servers'>;
  /** Use the build's default plugin server, ignoring the organisation's trusted servers. */
  force?: boolean;
}

/** The server that an organisation's plugins come from. */
export function getPreferredPluginServer({ appSettings, force }: Choice): string {
  const [trusted] = appSettings.trusted_plugin_servers ?? [];
  return force || !trusted ? DEFAULT_PLUGIN_SERVER : trusted;
}
