import { seedDemo } from './demo';
import { Events } from './events';
import { Interceptor } from './interceptor';
import { Scheduler } from './scheduler';
import { createStore, type Store } from './store';
import type { MailListener } from './store/mails';

/** Fills an empty store. The default is the demo organisation. */
export type Seed = (store: Store) => void;

/** The state of one running platform: its store, event bus and request interceptor for tests. */
export class Engine {
  store: Store;
  events = new Events();
  readonly interceptor = new Interceptor();
  readonly scheduler = new Scheduler(this);

  constructor(
    readonly url: string,
    private readonly pluginServerUrl: string,
    private readonly seed: Seed = seedDemo,
    private readonly onLinkMailed?: MailListener,
  ) {
    this.store = this.freshStore();
  }

  /** Discards all changes, sessions and subscriptions. */
  reset(): void {
    this.store = this.freshStore();
    this.events = new Events();
    this.interceptor.reset();
    this.scheduler.reset();
  }

  private freshStore(): Store {
    const store = createStore(this.url, this.pluginServerUrl, this.onLinkMailed);
    this.seed(store);
    return store;
  }
}
