import { createHttpClient } from 'lib/http';
import { isOwnServer } from './auth/isOwnServer';
import { getAuthHeaders } from './auth/utils';

const marks = { 'x-brivell-native': 'yes', 'x-requested-with': 'XMLHttpRequest' };

/** A client for REST calls. Servers of the organisation get the session of the moment, others do not. */
export const getWirecall = (baseAddress?: string) =>
  createHttpClient(
    (address) => ({ ...(isOwnServer(address) && getAuthHeaders()), ...marks }),
    baseAddress,
  );
