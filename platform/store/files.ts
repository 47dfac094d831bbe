import type { Store } from '.';

export interface StoredFile {
  bytes: Buffer;
  type: string;
}

/** Below this path every stored file is served. */
export const FILES_PATH = '/files';

/** Keeps a file and gives the address it is served under. */
export function keepFile(store: Store, path: string, bytes: Buffer | string, type: string): string {
  store.files.set(path, { bytes: Buffer.from(bytes), type });
  return `${store.url}${FILES_PATH}/${path}`;
}
