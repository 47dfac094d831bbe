import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { DraftKeeper } from './DraftKeeper';
import { getParsedDraft } from './getParsedDraft';
import { type PostAction, PostStateAction } from './reducer';
import { type PostEditorState, PostMode } from './types';
import { useDraftRequests } from './useDraftRequests';
import { useRefetchDrafts } from './useRefetchDrafts';

interface Written {
  mode: PostMode;
  state: PostEditorState;
  /** The state up to the last change, drawn or not. */
  live: Readonly<RefObject<PostEditorState>>;
  takeInputs: () => void;
  dispatch: (action: PostAction) => void;
  saved: KnownPost | null;
  setSaved: (draft: KnownPost) => void;
  isPostEdited: boolean;
  isPrivate: boolean;
  notifyPolicy: string;
}

/** Keeps a new post as a draft on the server: by itself, and when it is about to be published. */
export function useDraftSaving(written: Written) {
  const { savingDraft, errorSaving, ...requests } = useDraftRequests(written);
  const refetchDrafts = useRefetchDrafts();
  const readPost = useReadPost();
  const latest = useLatest({ ...written, requests, refetchDrafts, readPost });

  const [keeper] = useState(() => {
    const draftOf = ({ postId }: PostEditorState) => {
      const post = postId ? latest.current.readPost(postId) : null;
      return post?.draft && !post.deleted ? post : undefined;
    };
    return new DraftKeeper({
      async create() {
        const { live, requests, setSaved, dispatch } = latest.current;
        const draft = await requests.create(live.current);
        if (!draft) return undefined;
        setSaved(getParsedDraft(draft));
        dispatch({ type: PostStateAction.setPostId, postId: draft.id });
        latest.current.refetchDrafts();
        return draft.id;
      },
      async update() {
        const { live, requests, setSaved } = latest.current;
        const current = draftOf(live.current);
        const draft = current && (await requests.update(current, live.current));
        // Meanwhile the writer may have begun afresh.
        if (draft && draft.id === live.current.postId) setSaved(getParsedDraft(draft));
      },
      postId: () => latest.current.live.current.postId,
      hasDraft: () => Boolean(draftOf(latest.current.live.current)),
    });
  });

  const { mode, state, saved, isPostEdited } = written;
  /** What the keeper was told last, for as long as the draft lacks it. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    const isSaved = saved !== null && !isPostEdited;
    if (mode !== PostMode.add || isSaved) {
      reported.current = undefined;
    } else if (!isEqual(reported.current, state)) {
      reported.current = state;
      keeper.changed();
    }
  });

  useEffect(
    () => () => {
      const { live, ...last } = latest.current;
      if (last.mode !== PostMode.add) return;
      last.takeInputs();
      if (live.current !== last.state) keeper.changed();
      keeper.leave();
    },
    [keeper, latest],
  );

  return {
    savingDraft,
    errorSaving,
    createPostDraftByTypeReturnPostId: keeper.create,
    createUpdatePostDraft: keeper.save,
    setPublishingPost: keeper.setPublishing,
  };
}
