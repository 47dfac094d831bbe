import type { TypedDocumentNode } from '@apollo/client';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { setting } from 'app/vantor/client/queueLink';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { addRemoveFavoritesInMenu, type FavoriteAction } from './addRemoveFavoritesInMenu';

/** Adds or removes a favourite. Optimistic, rolled back on failure. */
export function useFavoriteAction<Data extends Record<string, unknown>>(
  mutation: TypedDocumentNode<Data, { id: string }>,
  { id, action, expected }: { id: string; action: FavoriteAction; expected: NoInfer<Data> },
) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(mutation, {
    variables: { id },
    context: setting('menu'),
    update(cache) {
      const client = { cache };
      // The menu may have been read since, and then has the link already.
      if (action === 'add') addRemoveFavoritesInMenu({ client, id, action: 'remove' });
      addRemoveFavoritesInMenu({ client, id, action });
    },
  });
  const latest = useLatest(expected);
  const act = useCallback(() => mutate({ optimisticResponse: latest.current }), [mutate, latest]);
  return [act, { loading, error }] as const;
}
