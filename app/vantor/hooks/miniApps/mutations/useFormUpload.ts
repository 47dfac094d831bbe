import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { getWirecall } from 'app/_helpers/wirecall';
import { type PhraseId, useTranslate } from 'app/_translate';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { useCallback, useState } from 'react';

/** Files that are absent are left out. */
export type FormParts = [name: string, value: string | File | null | undefined][];

const PERCENT = 100;

const sendDirectly = (send: () => Promise<unknown>) => send();

/**
 * Posts a form with files and tracks its progress. The promise never rejects: it resolves to the
 * response, or to undefined after a failure. `error` survives a later success. `onError` gets it even if
 * the form was closed meanwhile. `sendBy` may do more than send.
 */
export function useFormUpload(failureId: PhraseId, onError: (error: Error) => void) {
  const failure = useTranslate({ id: failureId });
  const [progressValue, setProgressValue] = useState(0);
  const [error, setError] = useState<Error>();
  const [loading, setLoading] = useState(false);

  const upload = useCallback(
    async (path: string, parts: FormParts, sendBy = sendDirectly): Promise<unknown> => {
      setLoading(true);
      const form = new FormData();
      for (const [name, value] of parts) {
        if (value !== null && value !== undefined) form.append(name, value);
      }
      try {
        return await sendBy(() =>
          getWirecall().post<unknown>(path, form, {
            onUploadProgress: ({ loaded, total }) =>
              setProgressValue(total ? Math.round((PERCENT * loaded) / total) : 0),
          }),
        );
      } catch (reason) {
        const isKnown = reason instanceof FirstVersionSaved;
        const shown = isKnown ? reason : new Error(refusalReason(reason) ?? failure);
        setError(shown);
        onError(shown);
      } finally {
        setLoading(false);
      }
    },
    [failure, onError],
  );
  return { upload, state: { progressValue, error, loading } };
}
