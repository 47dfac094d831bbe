import type { Store } from '.';

export interface ImageSize {
  width: number;
  height: number;
}

export interface StoredFile {
  type: string;
  /** The file's bytes. Generated images are rendered at the requested size. */
  read(size?: ImageSize): Buffer;
}

/** The path prefix that all stored files are served under. */
export const FILES_PATH = '/files';

/** Stores a file and returns its URL. */
export function storeFile(
  store: Store,
  path: string,
  bytes: Buffer | string,
  type: string,
): string {
  const content = typeof bytes === 'string' ? Buffer.from(bytes) : bytes;
  return storeReadable(store, path, { type, read: () => content });
}

export function storeReadable(store: Store, path: string, file: StoredFile): string {
  store.files.set(path, file);
  return `${store.url}${FILES_PATH}/${path}`;
}

/** Looks up a stored file by its URL. */
export const fileAt = ({ url, files }: Store, fileUrl: string) =>
  files.get(fileUrl.replace(`${url}${FILES_PATH}/`, ''));
