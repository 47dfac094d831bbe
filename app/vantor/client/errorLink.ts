import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import { noteInterruptedPath } from 'app/_helpers/auth/interruptedPath';
import { history } from 'app/_helpers/history';
import { isSignOut, SIGN_OUT } from 'app/_helpers/inAppPath';
import { leaveFreely, letPageGo, setWorkAside } from 'app/_helpers/unsavedWork/unsavedWork';
import { OperationTypeNode } from 'graphql';
import { isNative } from 'lib/bridge';
import { isRefusal } from './failedQueries';
import { announceMissedEvents } from './reconnections';
import { isSessionRefused } from './refusedSession';

/** The phone app uses in-memory history, so it navigates; browsers do a full page load. */
function goToSignOut() {
  if (isSignOut(history.location.pathname)) return;
  setWorkAside();
  noteInterruptedPath();
  if (isNative()) return void leaveFreely(() => history.push(SIGN_OUT));
  letPageGo();
  window.location.assign(SIGN_OUT);
}

/**
 * Logs errors, and signs the member out when the server no longer accepts the session. A refused change
 * shows that the screen is behind: whoever loses a right gets no more events about what it was for.
 */
export const errorLink = new ErrorLink(({ error, operation }) => {
  if (!CombinedGraphQLErrors.is(error)) {
    console.log('[Network error]:', error);
    return;
  }
  if (isSessionRefused(error)) goToSignOut();
  const { isNotice = false } = operation.getContext();
  const isChange = operation.operationType === OperationTypeNode.MUTATION && !isNotice;
  if (isChange && error.errors.some(isRefusal)) announceMissedEvents();
  for (const { message, locations, path } of error.errors) {
    console.log(
      `[GraphQL error]: Message: ${message}, Location: ${JSON.stringify(locations)}, Path: ${path}`,
    );
  }
});
