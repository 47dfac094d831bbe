import { GET_DEFAULT_LANGUAGE } from 'app/vantor/gql/src/settings/query/getDefaultLanguage';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

const none: Record<string, string> = {};

/** The default phrases by translation id. */
export function useDefaultLanguage() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_DEFAULT_LANGUAGE);
  const phrases = data?.getDefaultLanguage as Record<string, string> | undefined;
  return { loading, error, data: phrases ?? none, refetch };
}
