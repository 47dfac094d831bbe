const DATABASE = 'GraphQL-Cache';
const STORE = 'PostResponses';

/**
 * The database of cached responses, shared by the page and the service worker. The first caller
 * creates the object store, so both must open it through this function.
 */
export function openResponseStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function emptyResponseStore() {
  const database = await openResponseStore();
  try {
    await new Promise<void>((resolve, reject) => {
      const transaction = database.transaction(STORE, 'readwrite');
      transaction.objectStore(STORE).clear();
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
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
