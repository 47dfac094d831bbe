import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { useScormCompletedSubscription } from 'app/vantor/hooks/posts/subscriptions/useScormCompletedSubscription';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { keptPost } from './keptPost';
import { DEFAULT_INITIAL_STATE, type EventEditMode, type PostEditorState, PostMode } from './types';
import { getInitialState } from './useWorkingCopy';

interface Opened {
  savedPost: KnownPost | null;
  mode: PostMode;
  switchMode: (mode: PostMode) => void;
  setSaved: (post: KnownPost) => void;
  resumePost: (post: KnownPost | null) => void;
  setEventEditMode: (mode: EventEditMode) => void;
  refetchPost: () => unknown;
  refreshForm: () => Promise<boolean>;
  live: Readonly<RefObject<PostEditorState>>;
  setState: (state: PostEditorState) => void;
}

/** Side effects of opening a post, switching to another, and entering or leaving edit mode. */
export function useOpenedPost(opened: Opened) {
  const { savedPost, mode, live, setState } = opened;
  const latest = useLatest(opened);
  const shownId = useRef<number>(undefined);
  const { registerPostId } = useScormCompletedSubscription();
  const [shouldScrollUp, setScrollUp] = useState(false);
  const [isOpeningEditor, setOpeningEditor] = useState(false);
  const readPost = useReadPost();

  useEffect(() => {
    if (!savedPost || savedPost.id === shownId.current) return;
    const { mode: currentMode, ...post } = latest.current;
    // Don't scroll up for the first post: it starts at the top, and the user may have scrolled.
    if (shownId.current && currentMode === PostMode.view) setScrollUp(true);
    shownId.current = savedPost.id;
    if (currentMode === PostMode.add && live.current.postId !== savedPost.id) {
      const { content, presets } = live.current;
      setState({ ...getInitialState(savedPost), content, presets });
      post.setSaved(savedPost);
    }
    if (currentMode === PostMode.edit) post.switchMode(PostMode.view);
    post.refetchPost();
    registerPostId(savedPost.id, () => latest.current.refetchPost());
  }, [savedPost, live, latest, setState, registerPostId]);

  const postId = savedPost?.id;
  const roomId = savedPost?.room?.id;
  useEffect(() => {
    if (mode !== PostMode.view || !postId) return;
    // Discard the edit's changes, including the room, so that the next edit doesn't move the post.
    const untouched = { ...DEFAULT_INITIAL_STATE, postId, roomId };
    if (!isEqual(live.current, untouched)) setState(untouched);
  }, [mode, postId, roomId, live, setState]);

  // The flag only needs to be true for one render.
  useEffect(() => {
    if (shouldScrollUp) setScrollUp(false);
  }, [shouldScrollUp]);

  const setMode = useCallback(
    async (next: PostMode) => {
      if (next === PostMode.edit) {
        // The displayed post may be stale or translated, so refetch the original before editing, and
        // its form, or what is entered in a field that was removed since would be lost.
        const id = shownId.current;
        setOpeningEditor(true);
        try {
          await Promise.all([latest.current.refetchPost(), latest.current.refreshForm()]);
        } finally {
          setOpeningEditor(false);
        }
        // An edit that was kept of a deleted post goes on as a new one.
        const newest = id && shownId.current === id && readPost(id);
        if (!newest || newest.deleted) return;
        const kept = keptPost(id).read();
        if (kept) {
          keptPost(id).forget();
          // It was saved after all, but the page ended before the answer.
          if (!checkIfPostIsEdited({ ...kept, saved: newest, isSuperAdmin: true })) return;
          const { savedPost, resumePost } = latest.current;
          resumePost(savedPost && { ...savedPost, ...kept.saved });
          latest.current.setEventEditMode(kept.eventEditMode);
          setState(kept.state);
        }
      }
      latest.current.switchMode(next);
    },
    [latest, setState, readPost],
  );
  // An edit that the end of a session has interrupted goes on.
  useEffect(() => {
    if (postId && mode === PostMode.view && keptPost(postId).read()) {
      // After a failure, the edit button tries again.
      setMode(PostMode.edit).catch(() => {});
    }
  }, [postId, mode, setMode]);
  return {
    setMode,
    loading: isOpeningEditor,
    shouldScrollUp,
    setShouldScrollUp: useCallback(() => setScrollUp(true), []),
  };
}
