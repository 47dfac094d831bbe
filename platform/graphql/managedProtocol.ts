import type { Operation } from './operation';

/**
 * Reads a "start" payload of the managed back end's socket. It has the operation as JSON text,
 * without an operation name, and its own session keys instead of the connection's.
 */
export function readManagedStart(payload: unknown) {
  const { data, extensions } = Object(payload);
  const headers: Record<string, unknown> = Object(extensions?.authorization);
  try {
    const { query, variables } = JSON.parse(data);
    const [, operationName] = /^\s*subscription\s+(\w+)/m.exec(query) ?? [];
    return { headers, operation: { query, variables, operationName } satisfies Operation };
  } catch {
    return { headers, operation: undefined };
  }
}
