import { useQuery } from '@apollo/client/react';
import { GET_DEFAULT_LANGUAGE } from 'app/vantor/gql/src/settings/query/getDefaultLanguage';

const none: Record<string, string> = {};

/** The default phrases by translation id. */
export function useDefaultLanguage() {
  const { loading, error, data, refetch } = useQuery(GET_DEFAULT_LANGUAGE);
  const phrases = data?.getDefaultLanguage as Record<string, string> | undefined;
  return { loading, error, data: phrases ?? none, refetch };
}
