import { createHttpClient } from 'lib/http';
import { getAuthHeaders } from './auth/utils';

/** A client for REST calls with the session of this moment: make a fresh one for each request. */
export const getWirecall = (baseAddress?: string) =>
  createHttpClient(
    { ...getAuthHeaders(), 'x-brivell-native': 'yes', 'x-requested-with': 'XMLHttpRequest' },
    baseAddress,
  );
