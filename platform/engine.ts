import { seedDemo } from './demo';
import { Events } from './events';
import { createStore, type Store } from './store';
import { Switches } from './switches';

/** Fills a fresh store; the demo organisation unless a test brings its own. */
export type Seed = (store: Store) => void;

/** One running platform: what it remembers, its live events, and the tests' switches. */
export class Engine {
  store: Store;
  events = new Events();
  readonly switches = new Switches();

  constructor(
    readonly url: string,
    private readonly seed: Seed = seedDemo,
  ) {
    this.store = this.freshStore();
  }

  /** Starts afresh: all changes, sessions and subscriptions are gone. */
  reset(): void {
    this.store = this.freshStore();
    this.events = new Events();
    this.switches.reset();
  }

  private freshStore(): Store {
    const store = createStore(this.url);
    this.seed(store);
    return store;
  }
}
