import { ApolloLink } from '@apollo/client';
import { concatMap, firstValueFrom, of } from 'rxjs';

/** Whether the server no longer accepts the session. */
export const isSessionRefused = ({ errors }: Pick<ApolloLink.Result, 'errors'>) =>
  errors?.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED') ?? false;

/**
 * Leaves it to the organisation's own server to end a session. A managed back end that refuses
 * everybody would otherwise sign out support too, who alone can switch it off.
 */
export function confirmRefusals(ownServer: ApolloLink) {
  async function confirm(result: ApolloLink.Result, { client }: ApolloLink.Operation) {
    // Signing in needs no document, so it shouldn't load their parser.
    const { GET_USER } = await import('app/vantor/gql/src/users/query/getUser');
    const answer = await firstValueFrom(
      ApolloLink.execute(ownServer, { query: GET_USER }, { client }),
    );
    if (isSessionRefused(answer)) return result;
    return { errors: [{ message: 'The managed back end refuses a valid session' }] };
  }
  return new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      concatMap((result) => (isSessionRefused(result) ? confirm(result, operation) : of(result))),
    ),
  );
}
