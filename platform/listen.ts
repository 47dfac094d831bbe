import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

/** This machine only: nothing here is meant for a network. */
const HOST = '127.0.0.1';

/** Starts listening, on any free port for 0, and gives the server's address. */
export async function listen(server: Server, port: number): Promise<string> {
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, HOST, resolve);
  });
  return `http://${HOST}:${(server.address() as AddressInfo).port}`;
}

/** Stops at once: kept-alive connections would otherwise hold the server open. */
export async function stop(server: Server): Promise<void> {
  const closed = new Promise((resolve) => server.close(resolve));
  server.closeAllConnections();
  await closed;
}
