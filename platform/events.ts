/*
 * Passes each published payload to the subscriptions open on its topic, and gives each subscriber
 * an async iterator over its own queue. A listener puts wanted payloads into that queue and wakes
 * the reader; next sleeps while the queue is empty, and return and throw end the subscription.
 */
import type { Payload, Topic } from './resolvers/types';

export type Publish = <T extends Topic>(topic: T, payload: Payload<T>) => void;

type Listener = (payload: unknown) => void;

/** Event bus for subscriptions. A topic is the name of the subscription field it feeds. */
export class Events {
  private readonly listeners = new Map<Topic, Set<Listener>>();

  publish<T extends Topic>(topic: T, payload: Payload<T>): void {
    for (const listener of this.listeners.get(topic) ?? []) listener(payload);
  }

  /** Yields the topic's events that pass the filter, each wrapped as `{ [topic]: payload }`. */
  subscribe<T extends Topic>(
    topic: T,
    wanted: (payload: Payload<T>) => boolean,
  ): AsyncIterableIterator<Record<string, Payload<T>>> {
    const waiting: Payload<T>[] = [];
    let wake: (() => void) | undefined;
    let open = true;

    const listener: Listener = (event) => {
      const payload = event as Payload<T>;
      if (!wanted(payload)) return;
      waiting.push(payload);
      wake?.();
    };
    // The listener is registered by the call to subscribe itself, so events published before the
    // first next wait in the queue.
    const listeners = this.listeners.get(topic) ?? new Set();
    this.listeners.set(topic, listeners.add(listener));

    const finish = async () => {
      open = false;
      listeners.delete(listener);
      // Without this, a next that is waiting would never learn that the subscription has ended.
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
        return open ? { done: false, value: { [topic]: waiting.shift() as Payload<T> } } : finish();
      },
      return: finish,
      throw: finish,
    };
  }
}
