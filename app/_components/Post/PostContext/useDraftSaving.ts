import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useTranslation } from 'app/_translate/TranslationContext';
import { isDraft, type KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCachedPost } from 'app/vantor/hooks/posts/query/useCachedPost';
import { useFetchDrafts } from 'app/vantor/hooks/posts/query/useFetchDrafts';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { decodeHTML } from 'lib/decodeHTML';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { carriedContent } from './carriedContent';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { DraftAutosaver } from './DraftAutosaver';
import { hasOwnContent } from './presets';
import { hasDropped, leftOut, withDropped } from './receiveForm';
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
  isSuperAdmin: boolean;
  isPostEdited: boolean;
  isPrivate: boolean;
  notifyPolicy: string;
  refreshForm: () => Promise<boolean>;
}

/** The last draft of this composer that was published or deleted elsewhere, as on another device. */
function useEndedDraft(postId: number | null, isPublishing: boolean) {
  usePostPublishedSubscription({ postId: postId ?? 0 });
  const post = useCachedPost(postId);
  const [ended, setEnded] = useState<KnownPost | null>(null);
  if (post && !isDraft(post) && !isPublishing && post.id !== ended?.id) setEnded(post);
  return ended;
}

/** Saves a new post as a draft, automatically and on demand before publishing. */
export function useDraftSaving(options: DraftSavingOptions) {
  const { savingDraft, errorSaving, ...requests } = useDraftRequests(options);
  const refetchDrafts = useRefetchDrafts();
  const readPost = useReadPost();
  const fetchPost = useFetchPost();
  const fetchDrafts = useFetchDrafts();
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const { mode, state, saved, isPostEdited } = options;
  const [isPublishing, setPublishing] = useState(false);
  const postId = (mode === PostMode.add && state.postId) || null;
  const endedDraft = useEndedDraft(postId, isPublishing);
  /** True if only the answer to an earlier attempt to publish was lost. */
  function isPublishedAsWritten(post: KnownPost) {
    return !post.draft && !post.scheduledDraft && isStoredIn(post, options.live.current);
  }
  function isStoredIn(post: KnownPost, state: PostEditorState) {
    const { isSuperAdmin } = options;
    return !post.deleted && !checkIfPostIsEdited({ state, saved: post, isSuperAdmin });
  }
  /** The draft that was made of this text, although the answer to its creation was lost. */
  async function findDraft(state: PostEditorState) {
    const drafts = await fetchDrafts();
    const title = state.content?.title ?? '';
    const alike = drafts.filter((draft) => decodeHTML(draft.content.title ?? '') === title);
    const posts = await Promise.all(alike.map(({ id }) => fetchPost(id)));
    return posts.find((post) => isDraft(post) && post && isStoredIn(post, state));
  }
  const latest = useLatest({
    ...options,
    isPublishedAsWritten,
    findDraft,
    savingDraft,
    requests,
    refetchDrafts,
    readPost,
    fetchPost,
    endedDraft,
    enqueueError,
    translate,
  });

  const hasLeft = useRef(false);
  const [autosaver] = useState(() => {
    function currentDraft() {
      const { live, saved, readPost } = latest.current;
      const { postId } = live.current;
      const post = postId ? (readPost(postId) ?? saved) : null;
      return isDraft(post) ? post : null;
    }
    /**
     * What a creation has sent that got no answer. For a text that goes on after the end of a session,
     * that may have been the last thing to happen in it.
     */
    let unanswered = saved || !hasOwnContent(state) ? undefined : state;
    async function createOnce(state: PostEditorState) {
      const { findDraft, requests } = latest.current;
      const found = unanswered && (await findDraft(unanswered));
      unanswered = undefined;
      if (found) {
        requests.forgetFailure();
        return found;
      }
      return requests.create(state).catch((error) => {
        if (!isServerRejection(error)) unanswered = state;
        throw error;
      });
    }
    async function create() {
      const { live, saved, isPrivate, setSaved, dispatch, readPost } = latest.current;
      // A private draft is becoming a room's post, and the member is being asked for the room.
      if (saved?.isPrivate && !isPrivate) return undefined;
      const { postId, form } = live.current;
      const ended = postId ? readPost(postId) : null;
      if (ended && latest.current.isPublishedAsWritten(ended)) {
        setSaved(ended);
        return undefined;
      }
      // What was saved in a draft that has ended elsewhere comes along.
      const content = saved ? carriedContent({ state: live.current, saved, form }) : undefined;
      const draft = await createOnce({ ...live.current, ...(content && { content }) });
      if (!draft) return undefined;
      setSaved(draft);
      dispatch({ type: PostStateAction.setPostId, postId: draft.id });
      latest.current.refetchDrafts();
      return draft.id;
    }
    async function update() {
      const { live, requests, setSaved, fetchPost } = latest.current;
      const { enqueueError, translate } = latest.current;
      const current = currentDraft();
      if (!current) return;
      try {
        const state = live.current;
        const draft = await requests.update(current, state);
        const { saved, refreshForm } = latest.current;
        // The author may have started a new post while the request was in flight.
        if (!draft || draft.id !== live.current.postId) return;
        // What a removed field had stays here until `receiveForm` moves it.
        setSaved(withDropped(draft, saved));
        if (hasDropped(draft, { state, saved })) void refreshForm();
      } catch (error) {
        if (!isServerRejection(error)) throw error;
        // Perhaps the draft was published or deleted elsewhere while the socket was cut.
        markHandled(error);
        const post = await fetchPost(current.id).catch(() => null);
        if (!post || isDraft(post)) {
          if (hasLeft.current) enqueueError(translate('error_saving_draft'));
          throw error;
        }
        requests.forgetFailure();
        await create();
      }
    }
    return new DraftAutosaver({ create, update, draftId: () => currentDraft()?.id });
  });

  /** The last unsaved state reported to the autosaver. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    const isChanged = saved ? isPostEdited : hasOwnContent(state);
    if (mode !== PostMode.add || !isChanged) {
      reported.current = undefined;
    } else if (!isEqual(reported.current, state)) {
      reported.current = state;
      autosaver.changed();
    }
  });

  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      const { live, ...last } = latest.current;
      if (last.mode !== PostMode.add) return;
      last.flushInputs();
      const isWorthSaving = last.saved !== null || hasOwnContent(live.current);
      if (live.current !== last.state && isWorthSaving) autosaver.changed();
      autosaver.leave();
    };
  }, [autosaver, latest]);

  const getSettledState = useCallback(async () => {
    latest.current.flushInputs();
    await autosaver.settled();
    return latest.current.live.current;
  }, [autosaver, latest]);

  const setPublishingPost = useCallback(
    (isPublishing: boolean) => {
      autosaver.setPublishing(isPublishing);
      setPublishing(isPublishing);
    },
    [autosaver],
  );

  const checkDraft = useCallback(async () => {
    const { live, fetchPost, endedDraft } = latest.current;
    const { postId } = live.current;
    const post = postId ? await fetchPost(postId) : null;
    if (!post || isDraft(post)) return 'open';
    if (latest.current.isPublishedAsWritten(post)) return 'published';
    return post.id === endedDraft?.id ? 'open' : 'ended';
  }, [latest]);

  const hasUnsavedChanges = useCallback(() => {
    flushSync(latest.current.flushInputs);
    const { live, saved, isSuperAdmin, savingDraft } = latest.current;
    // `isPostEdited` may lag behind: on a busy device, the last change hasn't rendered yet.
    const state = live.current;
    if (leftOut(state).length) return true;
    if (!saved) return hasOwnContent(state);
    return savingDraft || checkIfPostIsEdited({ state, saved, isSuperAdmin });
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
    setPublishingPost,
    endedDraft,
    checkDraft,
  };
}
