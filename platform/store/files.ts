import type { Store } from '.';

export interface PictureSize {
  width: number;
  height: number;
}

export interface StoredFile {
  type: string;
  /** The content. Pictures that are drawn on demand come in the size asked for. */
  read(size?: PictureSize): Buffer;
}

/** Below this path every stored file is served. */
export const FILES_PATH = '/files';

/** Keeps a file and gives the address it is served under. */
export function keepFile(store: Store, path: string, bytes: Buffer | string, type: string): string {
  const content = Buffer.from(bytes);
  return keepReadable(store, path, { type, read: () => content });
}

export function keepReadable(store: Store, path: string, file: StoredFile): string {
  store.files.set(path, file);
  return `${store.url}${FILES_PATH}/${path}`;
}

/** The file that is served under an address of this platform. */
export const fileAt = ({ url, files }: Store, address: string) =>
  files.get(address.replace(`${url}${FILES_PATH}/`, ''));
