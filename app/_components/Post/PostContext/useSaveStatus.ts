import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useState } from 'react';

/** Shows that a save is running, and then whether it has failed. */
export function useSaveStatus(isPrivate: boolean) {
  const latest = useLatest(isPrivate);
  const [savingDraft, setSaving] = useState(false);
  const [hasSaved, setHasSaved] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown; isPrivate: boolean }>();

  async function show<Result>(save: () => Promise<Result>): Promise<Result> {
    const { current: isPrivate } = latest;
    setSaving(true);
    setHasSaved(true);
    try {
      const result = await save();
      setFailure(undefined);
      return result;
    } catch (error) {
      setFailure({ error, isPrivate });
      throw error;
    } finally {
      setSaving(false);
    }
  }
  // A failure from before the post changed its kind doesn't matter any more.
  return {
    show,
    savingDraft,
    hasSaved,
    errorSaving: failure?.isPrivate === isPrivate ? failure.error : null,
  };
}
