import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { isObject } from '../ConnectionSettings/secrets';

/** What an uploaded client-secret file sets. Undefined for a file of another kind. */
export const withClientSecretFile = (file: ConnectionSettings): ConnectionSettings | undefined =>
  isObject(file.web)
    ? {
        client_secret_json: file,
        client_id: file.web.client_id,
        client_secret: file.web.client_secret,
      }
    : undefined;

const MD5 = 'md5';

/** How a remote server hashes passwords. With MD5, the stored type is a list that ends in it. */
export function hashingOf({ hash_type: stored, hash }: ConnectionSettings) {
  const types: unknown[] = Array.isArray(stored) ? stored : [undefined, stored];
  return { type: types[1], isMd5: types.includes(MD5) && hash === MD5 };
}

export const withMd5 = (isOn: boolean): ConnectionSettings =>
  isOn ? { hash: MD5, hash_type: [MD5, 'mysql'] } : { hash: undefined, hash_type: 'mysql' };

export const objectIn = (value: unknown): ConnectionSettings => (isObject(value) ? value : {});
