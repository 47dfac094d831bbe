import type { GetFormChoicesQuery } from 'app/vantor/gql/generated/operations';
import { GET_FORM_CHOICES } from 'app/vantor/gql/src/forms/query/getFormChoices';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type FormChoice = GetFormChoicesQuery['getForms'][number];

const none: FormChoice[] = [];

interface Options {
  fetchPolicy: 'cache-first';
}

/** For what has to tell whether a form is unknown or still to come. */
export function useLoadedFormChoices(options?: Options) {
  const { data, loading } = useRevalidatedQuery(GET_FORM_CHOICES, options);
  return { forms: data?.getForms ?? none, loading };
}

/** The organisation's forms to choose from, without their fields: `useForm` loads the chosen one's. */
export const useFormChoices = (options?: Options) => useLoadedFormChoices(options).forms;
