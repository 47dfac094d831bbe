import { Observable, type Subscriber } from 'rxjs';

/** The older of the two message sets that go by names like this: operations begin with "start". */
const PROTOCOL = 'graphql-ws';

/** How long the line may be silent: while connecting, and later if the server sends signs of life. */
const SILENCE_LIMIT = 60_000;
const FIRST_WAIT = 500;
const LONGEST_WAIT = 30_000;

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

/** A refusal has no fixed form: one error, a list of them, or something else. */
function errorsIn(payload: unknown) {
  const errors = [payload].flat().filter(isError);
  return errors.length ? errors : [{ message: 'The live connection was refused' }];
}

/**
 * One socket for every live operation. It opens with the first of them, comes back after a drop and
 * then begins them all anew; a message lost with the old connection is sent again.
 */
export class LiveSocket {
  private socket: WebSocket | undefined;
  private acknowledged = false;
  private keptAlive = false;
  private wasCut = false;
  private failures = 0;
  private lastId = 0;
  private retry: ReturnType<typeof setTimeout> | undefined;
  private silence: ReturnType<typeof setTimeout> | undefined;
  private readonly operations = new Map<string, Operation>();

  constructor(
    private readonly address: string,
    /** Read at each connection, so that a new one never presents old keys. */
    private readonly connectionParams: () => Record<string, string>,
    /** Told when a new connection has taken the place of a lost one. */
    private readonly onReconnection: () => void = () => {},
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
    this.wasCut = false;
    this.drop();
    for (const observer of observers) observer.complete();
  }

  private open() {
    if (this.socket) return;
    clearTimeout(this.retry);
    const socket = new WebSocket(this.address, PROTOCOL);
    this.socket = socket;
    this.expectMessage();
    socket.onopen = () => this.send({ type: 'connection_init', payload: this.connectionParams() });
    socket.onmessage = ({ data }) => this.receive(JSON.parse(data));
    socket.onclose = () => this.reconnect();
  }

  private receive({ type, id = '', payload }: Message) {
    clearTimeout(this.silence);
    if (type === 'ka') this.keptAlive = true;
    if (this.keptAlive) this.expectMessage();

    const observer = this.operations.get(id)?.observer;
    switch (type) {
      case 'connection_ack':
        this.acknowledged = true;
        this.failures = 0;
        for (const [key, { request }] of this.operations) {
          this.send({ type: 'start', id: key, payload: request });
        }
        if (this.wasCut) this.onReconnection();
        this.wasCut = false;
        break;
      case 'connection_error':
        for (const key of [...this.operations.keys()]) this.refuse(key, payload);
        this.drop();
        break;
      case 'data':
        observer?.next(payload as LiveResult);
        break;
      case 'error':
        this.refuse(id, payload);
        break;
      case 'complete':
        this.operations.delete(id);
        observer?.complete();
    }
  }

  private refuse(id: string, payload: unknown) {
    const observer = this.operations.get(id)?.observer;
    this.operations.delete(id);
    observer?.next({ errors: errorsIn(payload) });
    observer?.complete();
  }

  /** A dead line looks like a silent one. */
  private expectMessage() {
    clearTimeout(this.silence);
    this.silence = setTimeout(() => this.reconnect(), SILENCE_LIMIT);
  }

  private reconnect() {
    // Also when it never stood: what was asked for meanwhile may have changed unheard.
    this.wasCut = true;
    this.drop();
    if (this.operations.size === 0) return;
    // Spread out, so that a server that comes back is not met by everybody at once.
    const wait = Math.min(FIRST_WAIT * 2 ** this.failures, LONGEST_WAIT) * (0.5 + Math.random());
    this.failures += 1;
    this.retry = setTimeout(() => this.open(), wait);
  }

  private drop() {
    clearTimeout(this.retry);
    clearTimeout(this.silence);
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
