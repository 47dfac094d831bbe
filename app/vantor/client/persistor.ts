import { type Cache, InMemoryCache } from '@apollo/client';
import { LocalStorageKey } from 'app/_helpers/hooks/useLocalStorage';
import { HOLDS_SECRETS } from 'app/sw/routing';
import { anyLocalStore } from 'lib/session/storage';

const KEY = LocalStorageKey.graphqlCache;
const SAVE_DELAY = 1000;

/** Saves the cache to local storage, so that developers keep their data across reloads. */
export interface CachePersistor {
  restore(): Promise<void>;
  persist(): Promise<void>;
  pause(): void;
  resume(): void;
  purge(): Promise<void>;
}

type BroadcastOptions = Pick<Cache.BatchOptions<InMemoryCache>, 'optimistic' | 'onWatchUpdated'>;

/** A cache that calls `onChange` whenever it changes. */
export class ObservableCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: BroadcastOptions) {
    super.broadcastWatches(options);
    this.onChange?.();
  }
}

/** Persistence is opt-in and for local development only. */
export const isPersistenceOn = () =>
  window.location.hostname === 'localhost' &&
  anyLocalStore()?.getItem(LocalStorageKey.persist) === 'true';

/**
 * The queries' data, without secrets. Mutations are left out, since their arguments are part of
 * their keys, and so is every record that only the omitted fields refer to.
 */
function storable(cache: InMemoryCache) {
  const withoutSecrets = <Value>(entries: Record<string, Value>) =>
    Object.fromEntries(Object.entries(entries).filter(([key]) => !HOLDS_SECRETS.test(key)));
  const { ROOT_QUERY = {}, ROOT_MUTATION, ROOT_SUBSCRIPTION, __META, ...records } = cache.extract();
  const copy = new InMemoryCache().restore({
    ...withoutSecrets(records),
    ROOT_QUERY: withoutSecrets(ROOT_QUERY),
  });
  copy.gc();
  return copy.extract();
}

/** The persistor starts paused; call `resume` to start saving. */
export function createPersistor(cache: ObservableCache): CachePersistor {
  let saveTimer: ReturnType<typeof setTimeout> | undefined;

  const persist = async () => {
    try {
      anyLocalStore()?.setItem(KEY, JSON.stringify(storable(cache)));
    } catch (error) {
      console.log('The cache does not fit into the storage', error);
    }
  };
  const pause = () => {
    clearTimeout(saveTimer);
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
        clearTimeout(saveTimer);
        saveTimer = setTimeout(persist, SAVE_DELAY);
      };
    },
    async purge() {
      clearTimeout(saveTimer);
      anyLocalStore()?.removeItem(KEY);
    },
  };
}
