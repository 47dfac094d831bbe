import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { DraftAutosaver } from './DraftAutosaver';
import { type PostAction, PostStateAction } from './reducer';
import { type PostEditorState, PostMode } from './types';
import { useDraftRequests } from './useDraftRequests';
import { useRefetchDrafts } from './useRefetchDrafts';

interface DraftSavingOptions {
  mode: PostMode;
  state: PostEditorState;
  /** The latest state, including changes that have not rendered yet. */
  live: Readonly<RefObject<PostEditorState>>;
  flushInputs: () => void;
  dispatch: (action: PostAction) => void;
  saved: KnownPost | null;
  setSaved: (draft: KnownPost) => void;
  isPostEdited: boolean;
  isPrivate: boolean;
  notifyPolicy: string;
}

/** Saves a new post as a draft, automatically and on demand before publishing. */
export function useDraftSaving(options: DraftSavingOptions) {
  const { savingDraft, errorSaving, ...requests } = useDraftRequests(options);
  const refetchDrafts = useRefetchDrafts();
  const readPost = useReadPost();
  const latest = useLatest({ ...options, savingDraft, requests, refetchDrafts, readPost });

  const [autosaver] = useState(() => {
    const draftOf = ({ postId }: PostEditorState) => {
      const post = postId ? latest.current.readPost(postId) : null;
      return post?.draft && !post.deleted ? post : undefined;
    };
    return new DraftAutosaver({
      async create() {
        const { live, requests, setSaved, dispatch } = latest.current;
        const draft = await requests.create(live.current);
        if (!draft) return undefined;
        setSaved(draft);
        dispatch({ type: PostStateAction.setPostId, postId: draft.id });
        latest.current.refetchDrafts();
        return draft.id;
      },
      async update() {
        const { live, requests, setSaved } = latest.current;
        const current = draftOf(live.current);
        const draft = current && (await requests.update(current, live.current));
        // The author may have started a new post while the request was in flight.
        if (draft && draft.id === live.current.postId) setSaved(draft);
      },
      postId: () => latest.current.live.current.postId,
      hasDraft: () => Boolean(draftOf(latest.current.live.current)),
    });
  });

  const { mode, state, saved, isPostEdited } = options;
  /** The last unsaved state reported to the autosaver. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    const isSaved = saved !== null && !isPostEdited;
    if (mode !== PostMode.add || isSaved) {
      reported.current = undefined;
    } else if (!isEqual(reported.current, state)) {
      reported.current = state;
      autosaver.changed();
    }
  });

  useEffect(
    () => () => {
      const { live, ...last } = latest.current;
      if (last.mode !== PostMode.add) return;
      last.flushInputs();
      if (live.current !== last.state) autosaver.changed();
      autosaver.leave();
    },
    [autosaver, latest],
  );

  const getSettledState = useCallback(async () => {
    latest.current.flushInputs();
    await autosaver.settled();
    return latest.current.live.current;
  }, [autosaver, latest]);

  const hasUnsavedChanges = useCallback(() => {
    flushSync(latest.current.flushInputs);
    const { saved, state, isPostEdited, savingDraft } = latest.current;
    return saved ? isPostEdited || savingDraft : Object.keys(state.content ?? {}).length > 0;
  }, [latest]);

  const saveDraftNow = useCallback(() => {
    flushSync(latest.current.flushInputs);
    return autosaver.saveNow();
  }, [autosaver, latest]);

  return {
    hasUnsavedChanges,
    saveDraftNow,
    getSettledState,
    savingDraft,
    errorSaving,
    createPostDraftByTypeReturnPostId: autosaver.create,
    createUpdatePostDraft: autosaver.save,
    setPublishingPost: autosaver.setPublishing,
  };
}
