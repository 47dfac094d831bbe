import type { IncomingMessage } from 'node:http';
import type { Engine } from '../engine';
import type { Operation } from './operation';

/** The managed back end's URL. Its socket is at `MANAGED_SOCKET_PATH`. */
export const MANAGED_PATH = '/graphql/managed';
export const MANAGED_SOCKET_PATH = `${MANAGED_PATH}/realtime`;

export const wrongKey = {
  errors: [{ errorType: 'UnauthorizedException', errorCode: 401, message: 'The API key is wrong' }],
};

/** Besides the session keys, the managed back end demands the organisation's API key. */
export function hasApiKey({ store }: Engine, headers: Record<string, unknown>) {
  const { appSyncApiKey } = Object(store.organisation.settings.graphql_settings);
  return Boolean(appSyncApiKey) && headers['x-api-key'] === appSyncApiKey;
}

/** A socket's API key is in the name of a subprotocol, as encoded JSON. */
export function readHandshake({ headers }: IncomingMessage): Record<string, unknown> {
  const [, text = ''] = /\bheader-([\w-]+)/.exec(headers['sec-websocket-protocol'] ?? '') ?? [];
  try {
    return Object(JSON.parse(Buffer.from(text, 'base64url').toString()));
  } catch {
    return {};
  }
}

/**
 * Reads a "start" payload of the managed back end's socket. It has the operation as JSON text,
 * without an operation name, and its own session keys instead of the connection's.
 */
export function readManagedStart(payload: unknown) {
  const { data, extensions } = Object(payload);
  const headers: Record<string, unknown> = Object(extensions?.authorization);
  try {
    const { query, variables } = JSON.parse(data);
    const [, operationName] = /^[ \t]*subscription\s+(\w+)/m.exec(query) ?? [];
    return {
      headers,
      operation: { query, variables, operationName, isManaged: true } satisfies Operation,
    };
  } catch {
    return { headers, operation: undefined };
  }
}
