import { useQuery } from '@apollo/client/react';
import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import { useMemo } from 'react';
import type { Form } from './Form';

const hiddenForms = ['loop', 'realtime'];

const isVisible = ({ type, name }: Form) => !hiddenForms.includes(type) && name !== 'Private Post';

/** The organisation's forms. `showVisibleOnly` leaves out those that only the system uses. */
export function useForms({ showVisibleOnly = false } = {}) {
  const { loading, error, data, refetch } = useQuery(GET_FORMS);
  const forms = useMemo(() => {
    const all = (data?.getForms ?? []) as Form[];
    return showVisibleOnly ? all.filter(isVisible) : all;
  }, [data, showVisibleOnly]);
  return { loading, error, data: forms, refetch };
}
