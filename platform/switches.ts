export interface Failure {
  message?: string;
  /** `extensions.code` of the GraphQL error. */
  code?: string;
  /** Path of the GraphQL error. */
  path?: (string | number)[];
  /** HTTP status; a GraphQL operation then fails as a whole. */
  status?: number;
  /** Cuts the connection instead of answering. */
  network?: boolean;
}

export interface Times {
  /** How many calls are affected: one unless told; Infinity lasts until the reset. */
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

/** What tests have set up for single operations, and the log of what came in. */
export class Switches {
  /** Stays empty unless a test listens, so that a long run does not fill the memory. */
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
    this.failures.set(operation, { value: failure, left: times });
  }

  reset(): void {
    this.requests = [];
    this.delays.clear();
    this.holds.clear();
    this.failures.clear();
  }

  /** Logs an incoming call, holds it back as asked, and says how it is to fail, if at all. */
  async pass(request: LoggedRequest): Promise<Failure | undefined> {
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
