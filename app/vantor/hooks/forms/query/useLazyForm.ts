import { GET_FORM } from 'app/vantor/gql/src/forms/query/getForm';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';
import type { Form } from './Form';

/** Fetches a form on demand; the server's latest with "network-only". */
export function useLazyForm(options?: { fetchPolicy: 'network-only' }) {
  const [run, { loading, error, data }] = useLazyQuery(GET_FORM, options);
  const getForm = useCallback(
    (variables: { formId: number }) => run({ variables }) as Promise<{ getForm: Form } | undefined>,
    [run],
  );
  return { getForm, loading, error, data: data?.getForm as Form | undefined };
}
