export interface Failure {
  /** The server's reason for a refusal. Without one, the failure is an internal error. */
  message?: string;
  /** `extensions.code` of the GraphQL error. */
  code?: string;
  /** Path of the GraphQL error. */
  path?: (string | number)[];
  /** HTTP status; a GraphQL operation then fails as a whole. */
  status?: number;
  /** Drops the connection instead of responding. */
  network?: boolean;
}

export interface Times {
  /** How many requests are affected. Defaults to 1; Infinity lasts until the next reset. */
  times?: number;
}

export interface LoggedRequest {
  operation: string;
  transport: 'http' | 'socket' | 'rest';
  variables: unknown;
  headers: Record<string, unknown>;
}

interface Entry<Value> {
  value: Value;
  left: number;
}

/** Logs incoming requests and applies the delays, holds and failures that tests set up. */
export class Interceptor {
  /** Only filled while `logging` is on, so that a long-running server doesn't leak memory. */
  requests: LoggedRequest[] = [];
  logging = false;
  private readonly delays = new Map<string, Entry<number>>();
  private readonly holds = new Map<string, Promise<void>>();
  private readonly failures = new Map<string, Entry<Failure>>();

  delay(operation: string, ms: number, { times = 1 }: Times = {}): void {
    this.delays.set(operation, { value: ms, left: times });
  }

  hold(operation: string): () => void {
    let release = () => {};
    this.holds.set(
      operation,
      new Promise((resolve) => {
        release = resolve;
      }),
    );
    return release;
  }

  fail(operation: string, { times = 1, ...failure }: Failure & Times = {}): void {
    const code = failure.message ? 'BAD_USER_INPUT' : 'INTERNAL_SERVER_ERROR';
    if (times) this.failures.set(operation, { value: { code, ...failure }, left: times });
    else this.failures.delete(operation);
  }

  reset(): void {
    this.requests = [];
    this.delays.clear();
    this.holds.clear();
    this.failures.clear();
  }

  /** Logs a request, waits out any delay or hold, and returns the failure to simulate, if any. */
  async intercept(request: LoggedRequest): Promise<Failure | undefined> {
    if (this.logging) this.requests.push(request);
    const failure = take(this.failures, request.operation);
    const ms = take(this.delays, request.operation);
    if (ms) await new Promise((resolve) => setTimeout(resolve, ms));
    await this.holds.get(request.operation);
    return failure;
  }
}

function take<Value>(entries: Map<string, Entry<Value>>, operation: string): Value | undefined {
  const entry = entries.get(operation);
  if (!entry) return undefined;
  entry.left -= 1;
  if (entry.left <= 0) entries.delete(operation);
  return entry.value;
}
