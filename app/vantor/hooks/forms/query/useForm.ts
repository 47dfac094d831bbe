import { useQuery } from '@apollo/client/react';
import { GET_FORM } from 'app/vantor/gql/src/forms/query/getForm';
import type { Form } from './Form';

/** A form with its fields. Skips the query without a `formId`. */
export function useForm({ formId }: { formId?: number | null }) {
  const { loading, error, data, refetch } = useQuery(GET_FORM, {
    variables: { formId: formId ?? 0 },
    skip: !formId,
  });
  return { loading, error, data: data?.getForm as Form | undefined, refetch };
}
