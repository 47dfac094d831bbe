import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { reload } from 'app/_helpers/auth/utils';

const RELOAD_DELAY = 200;

/** Starts the client again with another session. */
export async function startAfresh(keys: SessionKeys) {
  await sessionChanged(keys);
  setTimeout(reload, RELOAD_DELAY);
}
