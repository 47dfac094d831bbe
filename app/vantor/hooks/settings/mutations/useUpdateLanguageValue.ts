import { parseJSON } from 'app/_helpers/parseJSON';
import type { UpdateLanguageValueInput } from 'app/vantor/gql/generated/operations';
import { UPDATE_LANGUAGE_VALUE } from 'app/vantor/gql/src/settings/mutation/updateLanguageValue';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Changes one phrase of a language, also in its cached phrases. */
export function useUpdateLanguageValue() {
  const [updateLanguageValue, state] = useAction(
    UPDATE_LANGUAGE_VALUE,
    ({ key, value, languageId }: UpdateLanguageValueInput) => ({
      variables: { input: { key, value, languageId } },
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
