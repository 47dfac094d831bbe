import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCallback } from 'react';
import { isInternalError, isMissing, isServerRejection } from './isServerRejection';
import { isOutcomeOpen } from './mutationFailures';

/** How browsers and our own client word a request that got no proper response. */
const FAILED_REQUEST =
  /^(Failed to fetch|Load failed|NetworkError .*|Network Error|Request failed with status code \d+|Response not successful: .*|The server (did not respond in time|sent no data)|An error occurred while making this request|Upload failed)$/;

/** Errors that hold a browser's own message, which is for developers and differs between browsers. */
const BROWSER_ERRORS = new Set([
  'AbortError',
  'NetworkError',
  'ServerParseError',
  'SyntaxError',
  'TypeError',
]);

/** The text of a caught value. */
const errorMessage = (error: unknown) => (error instanceof Error ? error.message : String(error));

const isFailedRequest = (error: unknown) =>
  FAILED_REQUEST.test(errorMessage(error)) ||
  (error instanceof Error && BROWSER_ERRORS.has(error.name));

/**
 * Returns a function for an error's text in the member's language. The server's reasons stay as they
 * come. What its internal errors say is for developers.
 */
export function useErrorText() {
  const { translate } = useTranslation();
  return useCallback(
    (error: unknown) => {
      if (error instanceof PhraseError) return translate(error.id, error.values);
      if (isOutcomeOpen(error)) return translate('answer_lost');
      if (isMissing(error)) return translate('record_missing');
      if (isInternalError(error)) return translate('action_failed');
      return isFailedRequest(error) ? translate('action_failed') : errorMessage(error);
    },
    [translate],
  );
}

/** The same for what can be sent again as it is: unless there is a reason, the line is at fault. */
export function useSendErrorText() {
  const { translate } = useTranslation();
  const errorText = useErrorText();
  return useCallback(
    (error: unknown) =>
      isServerRejection(error) || error instanceof PhraseError
        ? errorText(error)
        : translate('check_your_connection'),
    [translate, errorText],
  );
}
