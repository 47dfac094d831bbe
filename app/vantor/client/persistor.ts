import { type Cache, InMemoryCache } from '@apollo/client';
import { LocalStorageKey } from 'app/_helpers/hooks/useLocalStorage';
import { anyLocalStore } from 'lib/session/storage';

const KEY = 'graphql-cache';
const SAVE_DELAY = 1000;

/** Keeps a copy of the cache in the browser, so that developers reload into what they had. */
export interface CachePersistor {
  restore(): Promise<void>;
  persist(): Promise<void>;
  pause(): void;
  resume(): void;
  purge(): Promise<void>;
}

type BroadcastOptions = Pick<Cache.BatchOptions<InMemoryCache>, 'optimistic' | 'onWatchUpdated'>;

/** A cache that tells when it has changed. */
export class ObservableCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: BroadcastOptions) {
    super.broadcastWatches(options);
    this.onChange?.();
  }
}

/** Only developers work on this host, and only those who ask for it keep the cache. */
export const isPersistenceOn = () =>
  window.location.hostname === 'localhost' &&
  anyLocalStore()?.getItem(LocalStorageKey.persist) === 'true';

/** Idle until it is resumed. */
export function createPersistor(cache: ObservableCache): CachePersistor {
  let waiting: ReturnType<typeof setTimeout> | undefined;

  const persist = async () => {
    try {
      anyLocalStore()?.setItem(KEY, JSON.stringify(cache.extract()));
    } catch (error) {
      console.log('The cache does not fit into the storage', error);
    }
  };
  const pause = () => {
    clearTimeout(waiting);
    cache.onChange = undefined;
  };
  return {
    async restore() {
      const copy = anyLocalStore()?.getItem(KEY);
      if (copy) cache.restore(JSON.parse(copy));
    },
    persist,
    pause,
    resume() {
      cache.onChange = () => {
        clearTimeout(waiting);
        waiting = setTimeout(persist, SAVE_DELAY);
      };
    },
    async purge() {
      clearTimeout(waiting);
      anyLocalStore()?.removeItem(KEY);
    },
  };
}
