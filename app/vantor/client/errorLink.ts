import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import { noteInterruptedPath } from 'app/_helpers/auth/interruptedPath';
import { history } from 'app/_helpers/history';
import { SIGN_OUT } from 'app/_helpers/inAppPath';
import { leaveFreely, letPageGo, setWorkAside } from 'app/_helpers/unsavedWork/unsavedWork';
import { isNative } from 'lib/bridge';
import { isSessionRefused } from './refusedSession';

/** The phone app uses in-memory history, so it navigates; browsers do a full page load. */
function goToSignOut() {
  if (history.location.pathname === SIGN_OUT) return;
  setWorkAside();
  noteInterruptedPath();
  if (isNative()) return void leaveFreely(() => history.push(SIGN_OUT));
  letPageGo();
  window.location.assign(SIGN_OUT);
}

/** Logs errors, and signs the member out when the server no longer accepts the session. */
export const errorLink = new ErrorLink(({ error }) => {
  if (!CombinedGraphQLErrors.is(error)) {
    console.log('[Network error]:', error);
    return;
  }
  if (isSessionRefused(error)) goToSignOut();
  for (const { message, locations, path } of error.errors) {
    console.log(
      `[GraphQL error]: Message: ${message}, Location: ${JSON.stringify(locations)}, Path: ${path}`,
    );
  }
});
