import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCachedPost } from 'app/vantor/hooks/posts/query/useCachedPost';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { carriedContent } from './carriedContent';
import { draftStatus, type SentDraft } from './draftStatus';
import { keepAsNewPost, TEXT_IS_KEPT } from './keepAsNewPost';
import { hasDropped } from './receiveForm';
import { type PostAction, PostStateAction } from './reducer';
import { EventEditMode, type PostEditorState, PostMode } from './types';
import { useDraftRequests } from './useDraftRequests';
import { useDraftVersions } from './useDraftVersions';
import { useLiveState } from './useLiveState';
import { useRefetchDrafts } from './useRefetchDrafts';

export interface WrittenDraft {
  mode: PostMode;
  state: PostEditorState;
  /** The latest state, including changes that have not rendered yet. */
  live: Readonly<RefObject<PostEditorState>>;
  dispatch: (action: PostAction) => void;
  setState: (state: PostEditorState) => void;
  flushInputs: () => void;
  saved: KnownPost | null;
  liveSaved: Readonly<RefObject<KnownPost | null>>;
  setSaved: (draft: KnownPost) => void;
  isSuperAdmin: boolean;
  isPrivate: boolean;
  notifyPolicy: string;
  refreshForm: () => Promise<boolean>;
}

/** The request that publishes or schedules a draft. */
export interface Publication {
  /** Gets the content that the draft lacks. */
  send: (postId: number, changes: PostEditorState) => Promise<KnownPost | null | undefined>;
  /** It is sent again by itself until there is an answer. */
  isRepeatable?: boolean;
}

/** How often a save is sent until an answer comes. */
const ATTEMPTS = 3;

/** The composer's draft on the server: what has become of it, and the requests that change it. */
export function useServerDraft(written: WrittenDraft) {
  const { mode, state, live, liveSaved, setSaved, dispatch, isSuperAdmin } = written;
  const latest = useLatest(written);
  const requests = useDraftRequests(written);
  const refetchDrafts = useRefetchDrafts();
  const readPost = useReadPost();
  const fetchPost = useFetchPost();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const [sent, setSent, liveSent] = useLiveState<SentDraft | undefined>(() => undefined);
  const statusOf = (post: KnownPost) =>
    draftStatus(post, { state: live.current, sent: liveSent.current, isSuperAdmin });
  const isOpen = (post: KnownPost) => ['open', 'scheduled'].includes(statusOf(post));

  const postId = (mode === PostMode.add && state.postId) || null;
  usePostPublishedSubscription({ postId: postId ?? 0 });
  const cached = useCachedPost(postId);
  const hasEnded = cached && draftStatus(cached, { state, sent, isSuperAdmin }) === 'ended';

  function lastKnown() {
    const { postId } = live.current;
    return postId ? (readPost(postId) ?? liveSaved.current) : null;
  }
  /** The draft, as long as it can be saved and published. */
  function current() {
    const post = lastKnown();
    return post && isOpen(post) ? post : null;
  }
  function isPublished() {
    const post = lastKnown();
    return post !== null && statusOf(post) === 'published';
  }

  /** Asks the server. It may have been published or deleted elsewhere while the socket was cut. */
  async function fetchStatus() {
    const { postId } = live.current;
    const post = postId ? await fetchPost(postId) : null;
    return { post, status: post ? statusOf(post) : 'open' };
  }

  const { receive, getChanges, ...versions } = useDraftVersions(written);
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const [savingDraft, setSaving] = useState(false);
  const [failure, setFailure] = useState<{ error: unknown; isPrivate: boolean }>();
  /** Shows that a save is running, and then whether it has failed. */
  async function show<Result>(save: () => Promise<Result>): Promise<Result> {
    const { isPrivate } = latest.current;
    setSaving(true);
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

  /** Resolves to the new draft's id, or to nothing if there is too little to save. */
  async function create(): Promise<number | undefined> {
    const { isPrivate } = latest.current;
    const saved = liveSaved.current;
    // A private draft is becoming a room's post, and the member is being asked for the room.
    if (saved?.isPrivate && !isPrivate) return undefined;
    if (isPublished()) return undefined;
    // What was saved in a draft that has ended comes along.
    const { form } = live.current;
    const content = saved ? carriedContent({ state: live.current, saved, form }) : undefined;
    const written = { ...live.current, ...(content && { content }) };
    if (!requests.canCreate(written)) return undefined;
    const draft = await show(() => requests.create(written));
    if (!draft) return undefined;
    setSaved(draft);
    dispatch({ type: PostStateAction.setPostId, postId: draft.id });
    refetchDrafts();
    return draft.id;
  }

  /** Sends what the stored draft lacks. Resolves to the reason if that fails. */
  async function save(draft: KnownPost): Promise<{ error?: unknown }> {
    const { state, isSaved } = getChanges();
    if (isSaved) return {};
    try {
      const answer = await requests.update(draft, state);
      // The author may have started a new post while the request was in flight.
      if (!answer || answer.id !== live.current.postId) return {};
      const saved = liveSaved.current;
      receive(answer, state);
      if (hasDropped(answer, { state, saved })) void latest.current.refreshForm();
      return {};
    } catch (error) {
      markHandled(error);
      if (!isServerRejection(error)) versions.addUnanswered(state);
      return { error };
    }
  }

  /**
   * Saves what is new on top of the draft as it is on the server, or in a new draft if this one has ended.
   * After a lost answer, it looks what has arrived. Resolves to false if the author must decide first.
   */
  async function update(): Promise<boolean> {
    const draft = current();
    if (!draft) return true;
    return show(async () => {
      let error: unknown;
      for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
        const newest = await fetchPost(draft.id, { isRepeatable: attempt > 1 });
        if (draft.id !== live.current.postId) return true;
        if (!newest || !isOpen(newest)) {
          await create();
          return true;
        }
        if (isServerRejection(error)) throw error;
        if (!receive(newest)) {
          if (hasLeft.current) keepText();
          return false;
        }
        const result = await save(newest);
        if (!result.error) return true;
        error = result.error;
      }
      throw error;
    });
  }

  /** For a composer that has closed before its author could decide. */
  function keepText() {
    const { isPrivate } = latest.current;
    const eventEditMode = EventEditMode.only_one;
    keepAsNewPost({ state: live.current, saved: liveSaved.current, isPrivate, eventEditMode });
    enqueueSnackbar(translate('draft_changed_elsewhere'), TEXT_IS_KEPT);
  }

  /**
   * Publishes or schedules the draft. If no answer comes, it looks whether the request has arrived:
   * now or, if the line stays down, when the draft's status is asked for again. Resolves to nothing if
   * the author has written on meanwhile.
   */
  async function publish({ send, isRepeatable }: Publication, sent: SentDraft) {
    setSent(sent);
    try {
      const answer = await send(sent.postId, getChanges().state);
      if (!answer) throw new PhraseError('error_publishing_post');
      return answer;
    } catch (error) {
      markHandled(error);
      if (isRepeatable || isServerRejection(error) || error instanceof PhraseError) throw error;
      const post = await fetchPost(sent.postId, { isRepeatable: true }).catch(() => null);
      if (!post || statusOf(post) === 'open') throw error;
      return statusOf(post) === 'ended' ? undefined : post;
    }
  }

  return {
    savingDraft,
    // A failure from before the post changed its kind doesn't matter any more.
    errorSaving: failure?.isPrivate === written.isPrivate ? failure.error : null,
    endedPost: hasEnded ? cached : null,
    receive,
    rival: versions.rival,
    settleRival: versions.settleRival,
    getDraftCheck: versions.getDraftCheck,
    hasUnanswered: versions.hasUnanswered,
    current,
    isPublished,
    fetchStatus,
    create,
    update,
    publish,
  };
}
