import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useForm, useRefreshForm } from 'app/vantor/hooks/forms/query/useForm';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import { leftOut, receiveForm } from './receiveForm';
import { type PostEditorState, PostMode } from './types';
import { formIdOf } from './useValidation';

interface WrittenPost {
  mode: PostMode;
  state: PostEditorState;
  live: Readonly<RefObject<PostEditorState>>;
  setState: (state: PostEditorState) => void;
  saved: KnownPost | null;
  setSaved: (post: KnownPost | null) => void;
}

/** The newest known version of a post's form. The working copy follows it. */
export function usePostForm({ mode, state, live, setState, saved, setSaved }: WrittenPost) {
  const formId = formIdOf({ state, saved });
  // An edit refreshes it as it starts.
  const { data: cached = null } = useForm({ formId, revalidate: mode === PostMode.add });
  const [newest, setNewest] = useState({ cached, form: cached });
  if (newest.cached !== cached) setNewest({ cached, form: cached });

  const { form } = newest;
  const isWritten = mode === PostMode.add || mode === PostMode.edit;
  if (isWritten && form && state.form !== form) {
    // While rendering, so that the editor of a removed field stays, with the cursor in it.
    const next = receiveForm({ state: live.current, saved }, form);
    setState(next.state);
    if (next.saved !== saved) setSaved(next.saved);
  }

  const fetchForm = useRefreshForm(formId);
  const latest = useLatest({ fetchForm });
  /**
   * Asks the server for the form. Resolves to false if a field is gone that the member has filled
   * in: they must hear of it before a save drops what stands there. It never rejects, and takes a
   * second at most.
   */
  const refreshForm = useCallback(async () => {
    const known = leftOut(live.current).length;
    const answer = await latest.current.fetchForm();
    // The cache tells its readers only later.
    if (answer) {
      flushSync(() =>
        setNewest((current) =>
          current.form?.id === answer.id ? { ...current, form: answer } : current,
        ),
      );
    }
    return leftOut(live.current).length <= known;
  }, [live, latest]);
  return { form, refreshForm };
}
