const SCRIPT = '/sw.js';

/** Installs the service worker for these operations. With none, it removes an earlier build's. */
export async function registerWorker(operations: string[]) {
  try {
    if (operations.length) {
      const query = new URLSearchParams(operations.map((name) => ['op', name]));
      await navigator.serviceWorker.register(`${SCRIPT}?${query}`);
    } else {
      await (await navigator.serviceWorker.getRegistration())?.unregister();
    }
  } catch {
    // No service workers here, as on plain http: all requests go to the network.
  }
}
