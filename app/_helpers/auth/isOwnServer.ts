import { DEFAULT_PLUGIN_SERVER } from 'lib/config';
import { ostel } from 'lib/ostel';
import { getMainDomain, isOnServer } from './utils';

/** Whether a URL is on one of the organisation's servers. Only those may get the session keys. */
export const isOwnServer = (url: string) =>
  [getMainDomain(), ...(ostel().appSettings?.trusted_plugin_servers ?? [])].some((server) =>
    isOnServer(url, server),
  );

/** For plugins, the build's default plugin server counts as one of the organisation's. */
export const isPluginHost = (url: string) =>
  isOwnServer(url) || isOnServer(url, DEFAULT_PLUGIN_SERVER);
