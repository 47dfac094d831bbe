/*
 * Serves GraphQL operations over WebSockets, for the own clients and for those of the managed back
 * end. An upgrade on either path leads to `serve`, which handles one socket's messages and keeps
 * its running operations by id. All sockets share the `connected` map, which holds the headers
 * that operations run with and tells whether a member still has another socket. Clients send
 * "connection_init" first, since it stores the headers and starts the keep-alive; managed clients
 * bring new keys with every "start" as well.
 */
import type { Server } from 'node:http';
import type { ExecutionResult } from 'graphql';
import { type WebSocket, WebSocketServer } from 'ws';
import { type Context, contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { checkOut } from '../presence';
import {
  hasApiKey,
  MANAGED_SOCKET_PATH,
  readHandshake,
  readManagedStart,
  wrongKey,
} from './managedProtocol';
import { errorResult, type Operation, runOperation } from './operation';

const PROTOCOL = 'graphql-ws';
const OWN_PATH = '/graphql';
const KEEP_ALIVE_MS = 20_000;

interface Message {
  type: string;
  id?: string;
  payload?: unknown;
}

type Headers = Record<string, unknown>;

interface Connection {
  /** Connection parameters, used as the headers of every operation. */
  headers: Headers;
  /** Who connected; the session may have ended since. */
  caller?: Context;
}

type Connections = Map<WebSocket, Connection>;

/** GraphQL over WebSocket, using the protocol with "start" and "stop" messages. */
export function openSocketServer(server: Server, engine: Engine) {
  const connected: Connections = new Map();

  /** A member goes offline when their last socket closes. */
  const leave = (client: WebSocket) => {
    // Read before the entry is deleted, and deleted before the others are listed, so that a socket
    // never counts as its own successor.
    const caller = connected.get(client)?.caller;
    connected.delete(client);
    // Looked up anew from the headers, so a socket whose session has ended does not keep the
    // member online.
    const others = [...connected.values()].map(
      ({ headers }) => contextOf(engine, keysOf(headers))?.member,
    );
    if (caller && !others.includes(caller.member)) checkOut(caller);
  };

  const sockets = new WebSocketServer({
    noServer: true,
    // Left to itself, ws would pick the first protocol offered, which may be the managed client's
    // `header-` entry.
    handleProtocols: (offered) => offered.has(PROTOCOL) && PROTOCOL,
  });
  server.on('upgrade', (request, socket, head) => {
    const path = request.url?.split('?')[0];
    if (path === OWN_PATH || path === MANAGED_SOCKET_PATH) {
      sockets.handleUpgrade(request, socket, head, (client) => {
        const handshake = path === MANAGED_SOCKET_PATH ? readHandshake(request) : undefined;
        serve(client, engine, connected, handshake);
        client.on('close', () => leave(client));
      });
    } else if (server.listenerCount('upgrade') === 1) {
      socket.destroy();
    }
  });
  return {
    dropAll() {
      for (const client of sockets.clients) client.terminate();
    },
  };
}

function serve(
  client: WebSocket,
  engine: Engine,
  connected: Connections,
  /** Only the managed back end's sockets have one. */
  handshake?: Headers,
): void {
  const isManaged = handshake !== undefined;
  // An id is present from "start" until the operation ends or is stopped. Its value is undefined
  // until there is an event stream.
  const running = new Map<string, AsyncIterable<ExecutionResult> | undefined>();
  let keepAlive: ReturnType<typeof setInterval> | undefined;

  const send = (message: Message) => client.send(JSON.stringify(message), ignoreClosed);

  const identify = (headers: Headers) =>
    connected.set(client, { headers, caller: contextOf(engine, keysOf(headers)) });

  const reject = (id: string, message: string) =>
    send({ type: 'error', id, payload: isManaged ? { errors: [{ message }] } : { message } });

  // Returning the iterator ends the loop in `start`. As the id is gone by then, no "complete"
  // follows. An unknown id does nothing.
  const stop = (id: string) => {
    const events = running.get(id)?.[Symbol.asyncIterator]();
    running.delete(id);
    void events?.return?.();
  };

  const start = async (id: string, operation: Operation) => {
    // A client that uses an id again replaces the operation that had it.
    stop(id);
    running.set(id, undefined);
    const result = await handleOperation(engine, operation, connected.get(client)?.headers ?? {});
    if (result === 'cut') return client.terminate();
    // A query, a mutation or a refusal: one result, then "complete". Managed clients get errors as
    // a message of type "error", own clients inside the data.
    if (!(Symbol.asyncIterator in result)) {
      if (isManaged && result.errors)
        send({ type: 'error', id, payload: { errors: result.errors } });
      else send({ type: 'data', id, payload: result });
    } else if (running.has(id)) {
      running.set(id, result);
      if (isManaged) send({ type: 'start_ack', id });
      for await (const payload of result) send({ type: 'data', id, payload });
    } else {
      // A "stop" or a disconnect came while the operation was starting. The stream exists by now
      // and has to be closed here, as nobody will read it.
      void result[Symbol.asyncIterator]().return?.();
    }
    // False if the operation was stopped in the meantime.
    if (running.delete(id)) send({ type: 'complete', id });
  };

  client.on('message', (data) => {
    const message = parseMessage(String(data));
    // A message that could not be read falls through to the default case, with an empty id.
    const { id = '', payload } = message ?? {};
    switch (message?.type) {
      case 'connection_init': {
        if (handshake && !hasApiKey(engine, handshake))
          return send({ type: 'connection_error', payload: wrongKey });
        identify(isRecord(payload) ? payload : {});
        send({ type: 'connection_ack' });
        send({ type: 'ka' });
        // A second "connection_init" would otherwise leave the first timer running with nothing to
        // clear it.
        clearInterval(keepAlive);
        keepAlive = setInterval(() => send({ type: 'ka' }), KEEP_ALIVE_MS);
        break;
      }
      case 'start': {
        const managed = isManaged ? readManagedStart(payload) : undefined;
        if (managed) {
          if (!hasApiKey(engine, managed.headers))
            return send({ type: 'error', id, payload: wrongKey });
          // Must come before `start`, which reads the headers from the connection at once, before
          // it waits for anything. The keys also replace the earlier ones for the presence check
          // in `leave`.
          identify(managed.headers);
        }
        const operation = managed ? managed.operation : payload;
        if (isOperation(operation)) {
          // Not awaited, so a "stop" can be handled while the operation runs. The catch keeps a
          // failure from becoming an unhandled rejection.
          start(id, operation).catch((error) => {
            console.error('Socket operation failed:', error);
            reject(id, 'Internal error');
          });
        } else {
          reject(id, 'A query is missing');
        }
        break;
      }
      case 'stop':
        stop(id);
        break;
      case 'connection_terminate':
        client.close();
        break;
      default:
        reject(id, 'Unknown message');
    }
  });
  client.on('error', ignoreClosed);
  client.on('close', () => {
    clearInterval(keepAlive);
    // The ids are copied first because `stop` deletes from the map.
    for (const id of [...running.keys()]) stop(id);
  });
}

async function handleOperation(engine: Engine, operation: Operation, headers: Headers) {
  const { operationName, variables } = operation;
  // Comes before the operation, so an intercepted one has no effect on the store. "cut" tells
  // `start` to drop the whole socket, not just this operation.
  const failure = await engine.interceptor.intercept({
    operation: operationName ?? '',
    transport: 'socket',
    variables,
    headers,
  });
  if (failure?.network) return 'cut';
  if (failure) {
    const { message = 'Failed on request', code, path } = failure;
    return errorResult(message, code, path);
  }
  return runOperation(engine, operation, headers);
}

/** A client can disconnect at any time; the "close" handler cleans up. */
function ignoreClosed(): void {}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isOperation = (value: unknown): value is Operation & Record<string, unknown> =>
  isRecord(value) && typeof value.query === 'string';

/**
 * Gives undefined for text that is not JSON, for a bare value such as `5`, and for an id that is
 * an object or a list.
 */
function parseMessage(text: string): Message | undefined {
  try {
    const message: unknown = JSON.parse(text);
    // The id is echoed, so it must be a plain value.
    return isRecord(message) && !isRecord(message.id) ? (message as unknown as Message) : undefined;
  } catch {
    return undefined;
  }
}
