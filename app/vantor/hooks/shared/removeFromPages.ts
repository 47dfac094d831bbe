import type { ApolloCache, OperationVariables, Reference } from '@apollo/client';
import { argumentsIn } from './forgetOtherFilters';

interface Removal {
  /** The query's root field, and the list field inside it. */
  root: string;
  list: string;
  /** Selects the cached pages by their `input` argument. */
  where: (input: OperationVariables) => boolean;
  id: number;
}

/** Removes a record from every cached page of a list, whatever its filters. */
export function removeFromPages(cache: ApolloCache, { root, list, where, id }: Removal) {
  cache.modify<Record<string, Record<string, readonly Reference[]>>>({
    fields: {
      [root]: (page, { storeFieldName, readField, isReference }) => {
        if (isReference(page) || !where(argumentsIn(storeFieldName).input)) return page;
        return { ...page, [list]: page[list]?.filter((row) => readField('id', row) !== id) ?? [] };
      },
    },
  });
}
