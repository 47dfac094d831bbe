import { ApolloLink } from '@apollo/client';
import { getMainDomain } from 'lib/session/mainDomain';
import { isFilled } from 'lib/settings/acceptSettings';
import { requestDocument } from 'lib/settings/settingsDocument';
import { isExempt } from 'lib/settings/sharedHttpClient';
import { concatMap, of } from 'rxjs';

/** Whether the server no longer accepts the session. */
export const isSessionRefused = ({ errors }: Pick<ApolloLink.Result, 'errors'>) =>
  errors?.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED') ?? false;

/** The back end's own fault, which the member is told in their language. */
const FAULT = {
  message: 'The managed back end refuses a valid session',
  extensions: { code: 'INTERNAL_SERVER_ERROR' },
};

async function confirm(refusal: ApolloLink.Result): Promise<ApolloLink.Result> {
  const { user_settings } = await requestDocument(getMainDomain());
  const isLive = isFilled(user_settings) || isExempt(getMainDomain());
  return isLive ? { errors: [FAULT] } : refusal;
}

/**
 * Leaves it to the organisation's settings document to end a session, since the own server may have
 * been shut down. A managed back end that refuses everybody would otherwise sign out support too, who
 * alone can switch it off.
 */
export const confirmRefusals = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    concatMap((result) => (isSessionRefused(result) ? confirm(result) : of(result))),
  ),
);
