import { GET_FORM } from 'app/vantor/gql/src/forms/query/getForm';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useCallback } from 'react';
import type { Form } from './Form';

interface Options {
  /** Without it, nothing is asked for. */
  formId?: number | null;
  /**
   * Asks the server again, though the form is cached. For what opens a form to fill in or edit it:
   * an administrator may have changed its fields since.
   */
  revalidate?: boolean;
}

/** A form with its fields. `loading` and `error` are only set without it. */
export function useForm({ formId, revalidate }: Options) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_FORM, {
    variables: { formId: formId ?? 0 },
    skip: !formId,
    fetchPolicy: revalidate ? undefined : 'cache-first',
  });
  return { loading, error, data: data?.getForm as Form | undefined, refetch };
}

/** How long anybody waits for the newest version of a form that is known already. */
const PATIENCE_MS = 1000;

/**
 * Returns a function that updates the cached form, and resolves to it. Without an answer it soon
 * resolves to nothing; a late one still updates the form.
 */
export function useRefreshForm(formId?: number | null) {
  const fetchForm = useFetchLatest(GET_FORM);
  return useCallback(async () => {
    if (!formId) return undefined;
    const answer = fetchForm({ formId }).then(
      (data) => data?.getForm as Form | undefined,
      () => undefined,
    );
    const limit = new Promise<undefined>((resolve) => {
      setTimeout(() => resolve(undefined), PATIENCE_MS);
    });
    return Promise.race([answer, limit]);
  }, [fetchForm, formId]);
}
