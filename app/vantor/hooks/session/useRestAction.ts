import { type PhraseId, useTranslate } from 'app/_translate';
import { CONFIG } from 'lib/config';
import { isUnanswered } from 'lib/http';
import { useState } from 'react';

export type RestResult<Data extends object = object> =
  | ({ success: true; error?: undefined } & Data)
  /** Without an answer, the server may have done its work all the same. */
  | { success: false; error: Error; isUnanswered?: boolean };

export const refused = (message: string) =>
  ({ success: false, error: new Error(message) }) as const;

/** The message for a failure that the server doesn't explain. */
export const useSupportMessage = (id: PhraseId) =>
  useTranslate({ id, extraProps: { email: CONFIG.supportEmail } });

/** A REST call with `loading` and `error`. It never rejects: a failed request is a result too. */
export function useRestAction<Input, Data extends object = object>(
  request: (input: Input) => Promise<RestResult<NoInfer<Data>>>,
  failureMessage: string,
) {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error | null>(null);

  async function send(input: Input): Promise<RestResult<Data>> {
    setLoading(true);
    setError(null);
    const result = await request(input).catch((failure: unknown) => ({
      ...refused(failureMessage),
      isUnanswered: isUnanswered(failure),
    }));
    setLoading(false);
    setError(result.error ?? null);
    return result;
  }

  return [send, { loading, error }] as const;
}
