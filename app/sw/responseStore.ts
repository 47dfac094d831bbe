const DATABASE = 'GraphQL-Cache';
const STORE = 'PostResponses';

/** The page's message to the service worker: don't store the responses still under way. */
export const SESSION_CHANGED = 'sessionChanged';

/**
 * The database of cached responses, shared by the page and the service worker. The first caller
 * creates the object store, so both must open it through this function.
 */
function openResponseStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Runs one request on the store, and resolves once its transaction is complete. */
export async function inResponseStore<Result>(
  mode: IDBTransactionMode,
  run: (store: IDBObjectStore) => IDBRequest<Result>,
) {
  const database = await openResponseStore();
  try {
    return await new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(STORE, mode);
      const request = run(transaction.objectStore(STORE));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
}

async function emptyResponseStore() {
  navigator.serviceWorker?.controller?.postMessage(SESSION_CHANGED);
  await inResponseStore('readwrite', (store) => store.clear());
}

async function emptyCacheStorage() {
  const names = await caches.keys();
  await Promise.all(names.map((name) => caches.delete(name)));
}

/**
 * Clears all cached responses, since they belong to the member who requested them. Failures are
 * ignored: a browser may lack IndexedDB or Cache Storage.
 */
export const clearCachedResponses = () =>
  Promise.allSettled([emptyResponseStore(), emptyCacheStorage()]);
