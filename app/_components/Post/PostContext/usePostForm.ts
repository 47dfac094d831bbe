import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useForm, useRefreshForm } from 'app/vantor/hooks/forms/query/useForm';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { leftOut, receiveForm } from './receiveForm';
import { type FilledField, type PostEditorState, PostMode } from './types';
import { formIdOf } from './useValidation';

interface WrittenPost {
  mode: PostMode;
  state: PostEditorState;
  live: Readonly<RefObject<PostEditorState>>;
  setState: (state: PostEditorState) => void;
  flushInputs: () => void;
  saved: KnownPost | null;
  setSaved: (post: KnownPost | null) => void;
  isAdmin: boolean;
}

/** Keeps the working copy's form up to date. */
export function usePostForm({ mode, state, live, saved, setSaved, isAdmin, ...post }: WrittenPost) {
  const formId = formIdOf({ state, saved });
  // An edit refreshes it as it starts.
  const { data: cached = null } = useForm({ formId, revalidate: mode === PostMode.add });
  const [newest, setNewest] = useState({ cached, form: cached });
  if (newest.cached !== cached) setNewest({ cached, form: cached });

  const { form } = newest;
  const isWritten = mode === PostMode.add || mode === PostMode.edit;
  useLayoutEffect(() => {
    if (!isWritten || !form || live.current.form === form) return;
    // Until now the fields are those of the last version, also one that is being typed into.
    post.flushInputs();
    const next = receiveForm({ state: live.current, saved, isAdmin }, form);
    post.setState(next.state);
    if (next.saved !== saved) setSaved(next.saved);
  });

  const fetchForm = useRefreshForm(formId);
  const latest = useLatest({ fetchForm });
  /**
   * Asks the server for the form. Resolves to false if a field is gone that the member has filled
   * in: they must hear of it before a save drops what stands there. It never rejects, and takes a
   * second at most.
   */
  return useCallback(async () => {
    const known = leftOut(live.current);
    const answer = await latest.current.fetchForm();
    // The cache tells its readers only later.
    if (answer) {
      flushSync(() =>
        setNewest((current) =>
          current.form?.id === answer.id ? { ...current, form: answer } : current,
        ),
      );
    }
    const isKnown = ({ field }: FilledField) => known.some((entry) => entry.field.id === field.id);
    return leftOut(live.current).every(isKnown);
  }, [live, latest]);
}
