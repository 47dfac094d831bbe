import { ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { filter, map } from 'rxjs';

/** Root fields for which null is a valid result. A test keeps this in step with the schema. */
export const nullableRootFields: readonly string[] = [
  'getCollectionFromId',
  'getCollectionFromLegacyKey',
  'getSavedSearch',
  'searchForMemberByEmail',
];

function lacksData({ data, errors }: ApolloLink.Result, ignoresAnswer = false) {
  if (errors?.length) return false;
  const fields = Object.entries(data ?? {});
  const isMissing = ([name, value]: [string, unknown]) =>
    value === null && !ignoresAnswer && !nullableRootFields.includes(name);
  return fields.length === 0 || fields.some(isMissing);
}

/** Works in place: the response was just parsed, and a copy would slow down every request. */
function dropNullItems(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) {
    for (let at = value.indexOf(null); at >= 0; at = value.indexOf(null, at)) value.splice(at, 1);
  }
  for (const child of Object.values(value)) dropNullItems(child);
}

/**
 * Lets hooks trust their types. A response with neither data nor errors fails like a network
 * error, and lists never contain null. An empty event is skipped, so its subscription goes on.
 *
 * A mutation whose answer nobody reads sets `ignoresAnswer` in its context: it may answer null.
 */
export const completeDataLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    filter((result) => !isSubscriptionOperation(operation.query) || !lacksData(result ?? {})),
    map((result) => {
      const { ignoresAnswer } = operation.getContext();
      if (lacksData(result ?? {}, ignoresAnswer)) throw new Error('The server sent no data');
      dropNullItems(result.data);
      return result;
    }),
  ),
);
