import type { GetFormChoicesQuery } from 'app/vantor/gql/generated/operations';
import { GET_FORM_CHOICES } from 'app/vantor/gql/src/forms/query/getFormChoices';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type FormChoice = GetFormChoicesQuery['getForms'][number];

const none: FormChoice[] = [];

/** The organisation's forms to choose from, without their fields: `useForm` loads the chosen one's. */
export function useFormChoices(options?: { fetchPolicy: 'cache-first' }) {
  const { data } = useRevalidatedQuery(GET_FORM_CHOICES, options);
  return data?.getForms ?? none;
}
