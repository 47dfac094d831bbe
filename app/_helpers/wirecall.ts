import { createHttpClient } from 'lib/http';
import { isPluginHost } from './auth/isOwnServer';
import { getAuthHeaders } from './auth/utils';

const clientHeaders = { 'x-brivell-native': 'yes', 'x-requested-with': 'XMLHttpRequest' };

/** A REST client. It sends the current session's headers to the organisation's servers only. */
export const getWirecall = (baseUrl?: string) =>
  createHttpClient(
    (url) => ({ ...(isPluginHost(url) && getAuthHeaders()), ...clientHeaders }),
    baseUrl,
  );
