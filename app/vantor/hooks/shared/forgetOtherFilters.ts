import type { ApolloCache, OperationVariables } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';

/** Splits query variables into the list's identity and its filters, ignoring the cursor. */
function viewOf({ input }: OperationVariables) {
  const { filters, cursor: _, ...list } = input ?? {};
  return { list: canonicalStringify(list), filters: canonicalStringify(filters) };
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
