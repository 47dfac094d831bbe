const DATABASE = 'GraphQL-Cache';
const STORE = 'PostResponses';

/**
 * The database of stored server responses, shared by the page and the service worker. Whoever opens it
 * first creates the store, so both must come through here.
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
 * Forgets every answer that the browser keeps for this client: they belong to the member who asked.
 * Where a browser lacks one of the two places there is nothing to forget.
 */
export const forgetStoredResponses = () =>
  Promise.allSettled([emptyResponseStore(), emptyCacheStorage()]);
