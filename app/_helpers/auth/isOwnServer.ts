import { ostel } from 'lib/ostel';
import { getMainDomain, isOnServer } from './utils';

/** Whether an address lies on a server of the organisation. Only those get to see the session's keys. */
export const isOwnServer = (address: string) =>
  [getMainDomain(), ...(ostel().appSettings?.trusted_plugin_servers ?? [])].some((server) =>
    isOnServer(address, server),
  );
