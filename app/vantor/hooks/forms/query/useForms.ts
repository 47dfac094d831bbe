import { GET_FORMS } from 'app/vantor/gql/src/forms/query/getForms';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import { useMemo } from 'react';
import type { Form } from './Form';

const hiddenForms = ['loop', 'realtime'];

const isVisible = ({ type, name }: Form) => !hiddenForms.includes(type) && name !== 'Private Post';

interface Options {
  /** Leaves out those that only the system uses. */
  showVisibleOnly?: boolean;
  fetchPolicy?: 'cache-first';
}

/** The organisation's forms. */
export function useForms({ showVisibleOnly = false, fetchPolicy }: Options = {}) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_FORMS, { fetchPolicy });
  const forms = useMemo(() => {
    const all = (data?.getForms ?? []) as Form[];
    return showVisibleOnly ? all.filter(isVisible) : all;
  }, [data, showVisibleOnly]);
  return { loading, error, data: forms, refetch };
}
