import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { reload } from 'app/_helpers/auth/utils';
import { keepUnasked, letPageGo } from 'app/_helpers/unsavedWork/unsavedWork';

const RELOAD_DELAY = 200;

/** Switches to another session and reloads the app. Settle the unsaved work before. */
export async function reloadWithSession(keys: SessionKeys) {
  keepUnasked();
  await sessionChanged(keys);
  letPageGo();
  setTimeout(reload, RELOAD_DELAY);
}
