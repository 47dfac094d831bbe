import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import type { CreateNewLanguageInput } from 'app/vantor/gql/generated/operations';
import { CREATE_NEW_LANGUAGE } from 'app/vantor/gql/src/settings/mutation/createNewLanguage';
import { GET_AVAILABLE_LANGUAGES } from 'app/vantor/gql/src/settings/query/getAvailableLanguages';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Adds a language, which starts with the default phrases. */
export function useCreateNewLanguage() {
  const [createNewLanguage, state] = useAction(
    CREATE_NEW_LANGUAGE,
    ({ name, code, region }: CreateNewLanguageInput) => ({
      variables: { input: { name, code, region } },
      context: lookUp({
        query: GET_AVAILABLE_LANGUAGES,
        variables: {},
        find: ({ getAvailableLanguages }) =>
          getAvailableLanguages.filter(
            (one) => isSameText(one.code, code) && isSameText(one.region, region),
          ),
        respond: () => true,
      }),
    }),
  );
  return { createNewLanguage, ...state };
}
