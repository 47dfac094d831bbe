import { onceBackOnline } from 'lib/backOnline';
import { Observable, type Subscriber } from 'rxjs';
import { backoff } from './backoff';

/** The legacy subprotocol (operations begin with "start"), not `graphql-transport-ws`. */
const PROTOCOL = 'graphql-ws';

const CONNECT_TIMEOUT = 60_000;

/** How long a server that confirms each start may take, before what it did confirm goes on. */
const START_TIMEOUT = 15_000;

/** After half a minute without a connection, the settings may say why. */
const MANY_FAILURES = 6;

export interface LiveRequest {
  operationName?: string;
  query: string;
  variables?: Record<string, unknown>;
}

export interface LiveResult {
  data?: Record<string, unknown> | null;
  errors?: readonly { message: string }[];
}

/** What differs between the back ends that speak this protocol. */
export interface LiveServer {
  url: string;
  /** Called on every connect, so a new connection never sends stale keys. */
  greeting(): { protocols?: string[]; payload?: Record<string, string> };
  startPayload(request: LiveRequest): unknown;
  /** How long a connection may be silent, in ms. Only applies if the server sends keep-alives. */
  idleTimeout: number;
  /** Whether it confirms each start with a message, and can't stop an operation before that. */
  confirmsStarts?: boolean;
  /** Whether an operation failed because our keys have been replaced. */
  refusesKeys?(payload: unknown): boolean;
  /** Asks the settings whether the keys have been replaced, for the next connection. */
  renewKeys?(): void;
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

/** An error payload has no fixed shape: one error, a list of them, or something else. */
function errorsIn(payload: unknown) {
  const errors = [Object(payload).errors ?? payload].flat().filter(isError);
  return errors.length ? errors : [{ message: 'The live connection was refused' }];
}

/**
 * One WebSocket shared by all live operations. It opens with the first one. After a drop it
 * reconnects and restarts every active operation, so a lost request is sent again.
 */
export class LiveSocket {
  private socket: WebSocket | undefined;
  private acknowledged = false;
  /** Whether everything runs again, as far as the server tells. */
  private settled = false;
  private keptAlive = false;
  private wasDisconnected = false;
  private failures = 0;
  private lastId = 0;
  private cancelRetry = () => {};
  private idleTimer: ReturnType<typeof setTimeout> | undefined;
  private startTimer: ReturnType<typeof setTimeout> | undefined;
  private readonly operations = new Map<string, Operation>();
  /** The started operations that the server has yet to confirm, left ones too. */
  private readonly unconfirmed = new Set<string>();

  constructor(
    private readonly server: LiveServer,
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
      if (this.acknowledged) this.start(id, request);
      return () => {
        const isRunning = this.operations.delete(id) && this.acknowledged;
        if (isRunning && !this.unconfirmed.has(id)) this.send({ type: 'stop', id });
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
    this.cancelRetry();
    const { protocols = [], payload } = this.server.greeting();
    const socket = new WebSocket(this.server.url, [PROTOCOL, ...protocols]);
    this.socket = socket;
    this.resetIdleTimer(CONNECT_TIMEOUT);
    socket.onopen = () => this.send({ type: 'connection_init', payload });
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
    if (this.keptAlive) this.resetIdleTimer(this.server.idleTimeout);

    const observer = this.operations.get(id)?.observer;
    switch (type) {
      case 'connection_ack':
        this.acknowledged = true;
        for (const [key, { request }] of this.operations) this.start(key, request);
        this.startTimer = setTimeout(() => {
          this.unconfirmed.clear();
          this.settle();
        }, START_TIMEOUT);
        this.settle();
        break;
      case 'connection_error':
        if (this.server.renewKeys) return this.reconnect({ asksForKeys: true });
        for (const key of [...this.operations.keys()]) this.reject(key, payload);
        this.drop();
        break;
      case 'start_ack':
        if (!this.operations.has(id)) this.send({ type: 'stop', id });
        this.unconfirmed.delete(id);
        this.settle();
        break;
      case 'data':
        observer?.next(payload as LiveResult);
        break;
      case 'error':
        if (this.server.refusesKeys?.(payload)) return this.reconnect({ asksForKeys: true });
        this.reject(id, payload);
        this.unconfirmed.delete(id);
        this.settle();
        break;
      case 'complete':
        this.operations.delete(id);
        observer?.complete();
    }
  }

  private start(id: string, request: LiveRequest) {
    if (this.server.confirmsStarts) this.unconfirmed.add(id);
    this.send({ type: 'start', id, payload: this.server.startPayload(request) });
  }

  /** Announces the connection once everything has started. */
  private settle() {
    if (this.settled || this.unconfirmed.size > 0) return;
    this.settled = true;
    this.failures = 0;
    if (this.wasDisconnected) this.onReconnection();
    else this.onFirstConnection();
    this.wasDisconnected = false;
  }

  private reject(id: string, payload: unknown) {
    const observer = this.operations.get(id)?.observer;
    this.operations.delete(id);
    observer?.next({ errors: errorsIn(payload) });
    observer?.complete();
  }

  /** Restarts the idle timeout: a dead connection can only be detected by its silence. */
  private resetIdleTimer(timeout: number) {
    clearTimeout(this.idleTimer);
    this.idleTimer = setTimeout(() => this.reconnect(), timeout);
  }

  private reconnect({ asksForKeys = this.failures >= MANY_FAILURES } = {}) {
    if (asksForKeys) this.server.renewKeys?.();
    // Set even if the connection never opened: events may have been missed in the meantime.
    this.wasDisconnected = true;
    this.drop();
    if (this.operations.size === 0) return;
    const wait = backoff(this.failures);
    this.failures += 1;
    const timer = setTimeout(() => this.open(), wait);
    // After a long outage, the member is back before the timer.
    const stopListening = onceBackOnline(() => this.open());
    this.cancelRetry = () => {
      clearTimeout(timer);
      stopListening();
    };
  }

  private drop() {
    this.cancelRetry();
    clearTimeout(this.idleTimer);
    clearTimeout(this.startTimer);
    const { socket } = this;
    this.socket = undefined;
    this.acknowledged = false;
    this.settled = false;
    this.unconfirmed.clear();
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
