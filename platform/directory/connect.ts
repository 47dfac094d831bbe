import type { Store } from '../store';
import type { Directory, DirectoryUser } from '../store/directories';
import type { DirectorySync } from '../store/directorySync';
import { isWithin } from './distinguishedName';

/** What the directory answers when this setting is wrong. */
const REFUSALS: Record<string, string> = {
  ad_host: 'The host cannot be found',
  ad_port: 'Nothing answers on this port',
  username: 'The user name or the password is wrong',
  password: 'The user name or the password is wrong',
  tenantId: 'There is no such tenant',
};

export type Connection = { users: DirectoryUser[] } | { refusal: string };

type Source = Pick<DirectorySync, 'type' | 'settings'>;

/** The first setting that keeps a connection out. */
const wrongSetting = ({ access }: Directory, { settings }: Source) =>
  Object.keys(access).find((key) => access[key] !== settings[key]);

/** Reads an outside directory with the connection settings of a sync. */
export function connect({ directories }: Store, source: Source): Connection {
  const known = directories.filter(({ type }) => type === source.type);
  const directory = known.find((one) => !wrongSetting(one, source));
  if (!directory) {
    const key = known[0] && wrongSetting(known[0], source);
    return { refusal: (key && REFUSALS[key]) ?? 'No directory answers to these settings' };
  }
  const base = source.settings.base_dn;
  const users = directory.users.filter(({ unit }) => !base || isWithin(unit, String(base)));
  return users.length > 0 ? { users } : { refusal: 'There is nobody below the base DN' };
}

/** Tries connection settings. The result names none of them, since they hold secrets. */
export function testConnection(store: Store, source: Source, userToTest: string) {
  const connection = connect(store, source);
  if ('refusal' in connection) return { connected: false, error: connection.refusal };
  const { users } = connection;
  const result = { connected: true, userCount: users.length };
  const wanted = userToTest.trim().toLowerCase();
  if (!wanted) return result;
  const user = users.find(({ username, email }) =>
    [username, email].some((name) => name.toLowerCase() === wanted),
  );
  return { ...result, user: user ?? `"${userToTest.trim()}" is not in the directory` };
}
