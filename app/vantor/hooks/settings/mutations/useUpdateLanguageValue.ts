import { parseJSON } from 'app/_helpers/parseJSON';
import { setting } from 'app/vantor/client/queueLink';
import type { UpdateLanguageValueInput } from 'app/vantor/gql/generated/operations';
import { UPDATE_LANGUAGE_VALUE } from 'app/vantor/gql/src/settings/mutation/updateLanguageValue';
import { GET_AVAILABLE_LANGUAGES } from 'app/vantor/gql/src/settings/query/getAvailableLanguages';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Changes one phrase of a language. The cached phrases follow at once, and again on failure. */
export function useUpdateLanguageValue() {
  const [updateLanguageValue, state] = useAction(
    UPDATE_LANGUAGE_VALUE,
    ({ key, value, languageId }: UpdateLanguageValueInput) => ({
      variables: { input: { key, value, languageId } },
      optimisticResponse: { updateLanguageValue: true },
      // The last text typed must be the last to arrive.
      context: { ...setting('updateLanguageValue'), ignoresAnswer: true },
      // In place of an empty text the server restores the original one.
      refetchQueries: value.trim()
        ? []
        : [{ query: GET_AVAILABLE_LANGUAGES, context: { afterMutations: true } }],
      update: (cache) =>
        void cache.modify({
          id: cache.identify({ __typename: 'Language', id: languageId }),
          fields: {
            languageMap: (stored: unknown) => ({ ...(parseJSON(stored) as object), [key]: value }),
          },
        }),
    }),
  );
  return { updateLanguageValue, ...state };
}
