import { Observable, type Subscriber } from 'rxjs';
import { backoff } from './backoff';

/** The legacy subprotocol (operations begin with "start"), not `graphql-transport-ws`. */
const PROTOCOL = 'graphql-ws';

/** Idle timeout. Applies while connecting, and afterwards if the server sends keep-alives. */
const IDLE_TIMEOUT = 60_000;

export interface LiveRequest {
  operationName?: string;
  query: string;
  variables?: Record<string, unknown>;
}

export interface LiveResult {
  data?: Record<string, unknown> | null;
  errors?: readonly { message: string }[];
}

interface Message {
  type: string;
  id?: string;
  payload?: unknown;
}

interface Operation {
  request: LiveRequest;
  observer: Subscriber<LiveResult>;
}

const isError = (value: unknown): value is { message: string } =>
  typeof (value as { message?: unknown } | null)?.message === 'string';

/** An error payload has no fixed shape: one error, an array of them, or something else. */
function errorsIn(payload: unknown) {
  const errors = [payload].flat().filter(isError);
  return errors.length ? errors : [{ message: 'The live connection was refused' }];
}

/**
 * One WebSocket shared by all live operations. It opens with the first one. After a drop it
 * reconnects and restarts every active operation, so a lost request is sent again.
 */
export class LiveSocket {
  private socket: WebSocket | undefined;
  private acknowledged = false;
  private keptAlive = false;
  private wasDisconnected = false;
  private failures = 0;
  private lastId = 0;
  private retry: ReturnType<typeof setTimeout> | undefined;
  private idleTimer: ReturnType<typeof setTimeout> | undefined;
  private readonly operations = new Map<string, Operation>();

  constructor(
    private readonly url: string,
    /** Called on every connect, so a new connection never sends stale session keys. */
    private readonly connectionParams: () => Record<string, string>,
    /** Called when a lost connection has been re-established. */
    private readonly onReconnection: () => void = () => {},
    private readonly onFirstConnection: () => void = () => {},
  ) {}

  run(request: LiveRequest): Observable<LiveResult> {
    return new Observable((observer) => {
      this.open();
      this.lastId += 1;
      const id = String(this.lastId);
      this.operations.set(id, { request, observer });
      if (this.acknowledged) this.send({ type: 'start', id, payload: request });
      return () => {
        if (this.operations.delete(id) && this.acknowledged) this.send({ type: 'stop', id });
      };
    });
  }

  /** Ends every operation and the connection. The next operation opens a new one. */
  close() {
    const observers = [...this.operations.values()].map(({ observer }) => observer);
    this.operations.clear();
    if (this.acknowledged) this.send({ type: 'connection_terminate' });
    this.wasDisconnected = false;
    this.drop();
    for (const observer of observers) observer.complete();
  }

  private open() {
    if (this.socket) return;
    clearTimeout(this.retry);
    const socket = new WebSocket(this.url, PROTOCOL);
    this.socket = socket;
    this.resetIdleTimer();
    socket.onopen = () => this.send({ type: 'connection_init', payload: this.connectionParams() });
    socket.onmessage = ({ data }) => {
      try {
        this.receive(JSON.parse(data));
      } catch (error) {
        // Nobody knows whose message it was; reconnecting restarts every operation.
        console.log('[Socket error]:', error);
        this.reconnect();
      }
    };
    socket.onclose = () => this.reconnect();
  }

  private receive({ type, id = '', payload }: Message) {
    clearTimeout(this.idleTimer);
    if (type === 'ka') this.keptAlive = true;
    if (this.keptAlive) this.resetIdleTimer();

    const observer = this.operations.get(id)?.observer;
    switch (type) {
      case 'connection_ack':
        this.acknowledged = true;
        this.failures = 0;
        for (const [key, { request }] of this.operations) {
          this.send({ type: 'start', id: key, payload: request });
        }
        if (this.wasDisconnected) this.onReconnection();
        else this.onFirstConnection();
        this.wasDisconnected = false;
        break;
      case 'connection_error':
        for (const key of [...this.operations.keys()]) this.reject(key, payload);
        this.drop();
        break;
      case 'data':
        observer?.next(payload as LiveResult);
        break;
      case 'error':
        this.reject(id, payload);
        break;
      case 'complete':
        this.operations.delete(id);
        observer?.complete();
    }
  }

  private reject(id: string, payload: unknown) {
    const observer = this.operations.get(id)?.observer;
    this.operations.delete(id);
    observer?.next({ errors: errorsIn(payload) });
    observer?.complete();
  }

  /** Restarts the idle timeout: a dead connection can only be detected by its silence. */
  private resetIdleTimer() {
    clearTimeout(this.idleTimer);
    this.idleTimer = setTimeout(() => this.reconnect(), IDLE_TIMEOUT);
  }

  private reconnect() {
    // Set even if the connection never opened: events may have been missed in the meantime.
    this.wasDisconnected = true;
    this.drop();
    if (this.operations.size === 0) return;
    const wait = backoff(this.failures);
    this.failures += 1;
    this.retry = setTimeout(() => this.open(), wait);
  }

  private drop() {
    clearTimeout(this.retry);
    clearTimeout(this.idleTimer);
    const { socket } = this;
    this.socket = undefined;
    this.acknowledged = false;
    this.keptAlive = false;
    if (!socket) return;
    socket.onopen = null;
    socket.onmessage = null;
    socket.onclose = null;
    socket.close();
  }

  private send(message: Message) {
    this.socket?.send(JSON.stringify(message));
  }
}
