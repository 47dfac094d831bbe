import type { ApolloCache, OperationVariables } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';

/** The members of a list's input that say whose list it is, and of what. The rest are filters. */
const isIdentity = (name: string) => name === 'type' || /^id$|Id$/.test(name);

/** Splits query variables into the list's identity and its filters, ignoring how it is paged. */
function viewOf({ input }: OperationVariables) {
  const { cursor: _, pageSize: __, ...rest } = input ?? {};
  const partOf = (wanted: boolean) =>
    canonicalStringify(
      Object.fromEntries(Object.entries(rest).filter(([name]) => isIdentity(name) === wanted)),
    );
  return { list: partOf(true), filters: partOf(false) };
}

/** The cache appends a field's arguments to its name as JSON. */
export const argumentsIn = (storeFieldName: string) =>
  JSON.parse(/\{.*\}/s.exec(storeFieldName)?.[0] ?? '{}');

/**
 * Evicts cached copies of a list that use other filters. When a list goes stale, all its filtered
 * variants do too, but only the one on screen is refetched.
 */
export function forgetOtherFilters(
  cache: ApolloCache,
  root: string,
  variables: OperationVariables,
) {
  const shown = viewOf(variables);
  cache.modify({
    fields: {
      [root]: (page, { storeFieldName, DELETE }) => {
        const { list, filters } = viewOf(argumentsIn(storeFieldName));
        return list === shown.list && filters !== shown.filters ? DELETE : page;
      },
    },
  });
}
