type Listener = (payload: unknown) => void;

/** Event bus for subscriptions. A topic is the name of the subscription field it feeds. */
export class Events {
  private readonly listeners = new Map<string, Set<Listener>>();

  publish(topic: string, payload: unknown): void {
    for (const listener of this.listeners.get(topic) ?? []) listener(payload);
  }

  /** Yields the topic's events that pass the filter, each wrapped as `{ [topic]: payload }`. */
  subscribe<Payload>(
    topic: string,
    wanted: (payload: Payload) => boolean,
  ): AsyncIterableIterator<Record<string, Payload>> {
    const waiting: Payload[] = [];
    let wake: (() => void) | undefined;
    let open = true;

    const listener: Listener = (event) => {
      const payload = event as Payload;
      if (!wanted(payload)) return;
      waiting.push(payload);
      wake?.();
    };
    const listeners = this.listeners.get(topic) ?? new Set();
    this.listeners.set(topic, listeners.add(listener));

    const finish = async () => {
      open = false;
      listeners.delete(listener);
      wake?.();
      return { done: true as const, value: undefined };
    };
    return {
      [Symbol.asyncIterator]() {
        return this;
      },
      async next() {
        while (open && !waiting.length) {
          await new Promise<void>((resolve) => {
            wake = resolve;
          });
        }
        return open ? { done: false, value: { [topic]: waiting.shift() as Payload } } : finish();
      },
      return: finish,
      throw: finish,
    };
  }
}
