import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { reload } from 'app/_helpers/auth/utils';

const RELOAD_DELAY = 200;

/** Switches to another session and reloads the app. */
export async function reloadWithSession(keys: SessionKeys) {
  await sessionChanged(keys);
  setTimeout(reload, RELOAD_DELAY);
}
