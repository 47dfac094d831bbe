import type { GetAvailableLanguagesQuery } from 'app/vantor/gql/generated/operations';
import { GET_AVAILABLE_LANGUAGES } from 'app/vantor/gql/src/settings/query/getAvailableLanguages';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

type Fields = GetAvailableLanguagesQuery['getAvailableLanguages'][number];

/** One of the organisation's languages, with its phrases by translation id. */
export interface Language extends Omit<Fields, 'languageMap'> {
  languageMap?: Record<string, string> | null;
}

const none: Language[] = [];

/** The organisation's languages with all their phrases. */
export function useAvailableLanguages() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_AVAILABLE_LANGUAGES);
  const languages = data?.getAvailableLanguages as Language[] | undefined;
  return { loading, error, data: languages ?? none, refetch };
}

/** Returns a function that fetches one phrase of a language as the server has it now. */
export function useFetchPhrase() {
  const fetch = useFetchLatest(GET_AVAILABLE_LANGUAGES, { afterMutations: true });
  return async (languageId: number, key: string) => {
    const languages = (await fetch({}))?.getAvailableLanguages as Language[] | undefined;
    return languages?.find(({ id }) => id === languageId)?.languageMap?.[key] ?? '';
  };
}
