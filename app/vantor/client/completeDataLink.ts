import { ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { isRecord } from 'lib/isRecord';
import { limitMarks } from 'lib/limitMarks';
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
export function dropItems(list: unknown[], isDropped: (item: unknown) => boolean) {
  for (let at = list.length - 1; at >= 0; at--) if (isDropped(list[at])) list.splice(at, 1);
}

const isNothing = (item: unknown) =>
  item === null || (isRecord(item) && Object.keys(item).length === 0);

function tidy(value: object) {
  if (Array.isArray(value)) dropItems(value, isNothing);
  for (const [key, child] of Object.entries(value)) {
    if (typeof child === 'string') {
      const text = limitMarks(child);
      if (text !== child) Object.assign(value, { [key]: text });
    } else if (typeof child === 'object' && child !== null) tidy(child);
  }
}

/**
 * Lets hooks trust their types. A response with neither data nor errors fails like a network
 * error, lists have no empty items, and any text can be drawn. An empty event is skipped, so its subscription goes on.
 *
 * A mutation whose answer nobody reads sets `ignoresAnswer` in its context: it may answer null.
 */
export const completeDataLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    filter((result) => !isSubscriptionOperation(operation.query) || !lacksData(result ?? {})),
    map((result) => {
      const { ignoresAnswer } = operation.getContext();
      if (lacksData(result ?? {}, ignoresAnswer)) throw new Error('The server sent no data');
      tidy(result.data ?? {});
      return result;
    }),
  ),
);
