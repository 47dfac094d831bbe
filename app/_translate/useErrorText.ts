import { errorMessage } from 'app/_helpers/errorMessage';
import { isEnglish } from 'app/_helpers/localDate';
import { useCallback } from 'react';
import { PhraseError } from './PhraseError';
import { useTranslation } from './TranslationContext';

/** How browsers and our own client word a request that got no proper response. */
const FAILED_REQUEST =
  /^(Failed to fetch|Load failed|NetworkError .*|Network Error|Request failed with status code \d+|Response not successful: .*|The server (did not respond in time|sent no data)|An error occurred while making this request|Upload failed)$/;

/** Returns a function for an error's text in the member's language. The server's stay as they come. */
export function useErrorText() {
  const { translate } = useTranslation();
  return useCallback(
    (error: unknown) => {
      if (error instanceof PhraseError) return translate(error.id, error.values);
      const message = errorMessage(error);
      return FAILED_REQUEST.test(message) && !isEnglish() ? translate('action_failed') : message;
    },
    [translate],
  );
}
