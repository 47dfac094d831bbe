import { useQuery } from '@apollo/client/react';
import { GET_FORM } from 'app/vantor/gql/src/forms';
import type { Form } from './Form';

/** A form with its fields. */
export function useForm(variables: { formId: number }) {
  const { loading, error, data } = useQuery(GET_FORM, { variables });
  return { loading, error, data: data?.getForm as Form | undefined };
}
