import type { ApolloCache, OperationVariables } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';

/** Which list an input asks for, on whatever page, and what it narrows that list to. */
function viewOf({ input }: OperationVariables) {
  const { filters, cursor: _, ...list } = input ?? {};
  return { list: canonicalStringify(list), filters: canonicalStringify(filters) };
}

/** The cache writes a field's arguments behind its name, as JSON. */
const argumentsIn = (storeFieldName: string) =>
  JSON.parse(/\{.*\}/s.exec(storeFieldName)?.[0] ?? '{}');

/**
 * Drops what the cache holds of a list under other filters. What has outdated one view of a list has outdated
 * them all, but only the one on screen hears of it.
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
