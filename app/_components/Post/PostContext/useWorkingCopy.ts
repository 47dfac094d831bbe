import type { PendingInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCallback } from 'react';
import { type PostAction, reducer } from './reducer';
import { savedForm } from './savedValue';
import { DEFAULT_INITIAL_STATE, type PostEditorState, type PreFilledPost } from './types';
import { useLiveState } from './useLiveState';

/** An untouched working copy of a post, or of a new one. */
export const getInitialState = (post: KnownPost | null): PostEditorState => ({
  ...DEFAULT_INITIAL_STATE,
  roomId: post?.room?.id,
  postId: post?.id ?? null,
});

interface WorkingCopyOptions {
  savedPost: KnownPost | null;
  preFilledPost: PreFilledPost | null;
  resumed?: PostEditorState;
  inputs: PendingInputs;
}

/** What has been changed in a post since it was opened. */
export function useWorkingCopy({ savedPost, preFilledPost, resumed, inputs }: WorkingCopyOptions) {
  const [state, setState, live] = useLiveState<PostEditorState>(() => {
    if (resumed) return resumed;
    // Don't copy a saved post's values: they would be sent back in the read format, not as input.
    if (savedPost || !preFilledPost) return getInitialState(savedPost);
    const form = savedForm(preFilledPost);
    const begun = { ...DEFAULT_INITIAL_STATE, roomId: preFilledPost.room?.id };
    if (!Object.keys(form).length) return begun;
    return { ...begun, content: { form }, presets: preFilledPost.isWritten ? {} : { form } };
  });
  const dispatch = useCallback(
    (action: PostAction) => setState(reducer(live.current, action)),
    [setState, live],
  );

  /** Flushes all debounced inputs into the state. */
  const flushInputs = useCallback(() => inputs.flush(), [inputs]);
  return { state, setState, live, dispatch, flushInputs };
}
