import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

/** Loopback only: this server is not meant to be exposed to a network. */
const HOST = '127.0.0.1';

/** Starts listening (port 0 picks a free one) and returns the server's URL. */
export async function listen(server: Server, port: number): Promise<string> {
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, HOST, resolve);
  });
  return `http://${HOST}:${(server.address() as AddressInfo).port}`;
}

/** Stops immediately; keep-alive connections would otherwise hold the server open. */
export async function stop(server: Server): Promise<void> {
  const closed = new Promise((resolve) => server.close(resolve));
  server.closeAllConnections();
  await closed;
}
