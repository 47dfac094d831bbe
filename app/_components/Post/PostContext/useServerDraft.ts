import { retryBackOnline } from 'app/_helpers/auth/retryBackOnline';
import { isEqual } from 'app/_helpers/isEqual';
import { PhraseError } from 'app/_translate/PhraseError';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useDeleteDraft } from 'app/vantor/hooks/posts/mutations/useDeleteDraft';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { carriedContent } from './carriedContent';
import { asSent } from './draftStatus';
import { hasDropped } from './receiveForm';
import type { PostEditorState, PostMode } from './types';
import { useDraftRequests } from './useDraftRequests';
import { useDraftStatus } from './useDraftStatus';
import { type OpenDraft, useDraftVersions } from './useDraftVersions';
import { usePlaceChoice } from './usePlaceChoice';
import { useRefetchDrafts } from './useRefetchDrafts';
import { useSaveStatus } from './useSaveStatus';

export interface WrittenDraft extends OpenDraft {
  mode: PostMode;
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

/**
 * The composer's draft on the server, and the requests that change it. `written` is what has rendered, and
 * `now` returns the same as of this moment.
 */
export function useServerDraft(written: WrittenDraft, now: () => WrittenDraft) {
  const requests = useDraftRequests(written);
  const { statusOf, isOpen, ...status } = useDraftStatus(written, now);
  const { getChanges, addUnanswered, ...versions } = useDraftVersions(written, now);
  const { show, ...saving } = useSaveStatus(written.isPrivate);
  const { choosePlace, placeChosen } = usePlaceChoice();
  const fetchPost = useFetchPost();
  const discardDraft = useDeleteDraft();
  const refetchDrafts = useRefetchDrafts();

  /** Deletes a draft in whose place there is another. Without the line, it does so later. */
  function discardOutdated({ id, content }: Pick<KnownPost, 'id' | 'content'>): void {
    discardDraft(id, (draft) => isEqual(draft.content, content)).catch((error) => {
      markHandled(error);
      if (!isServerRejection(error)) retryBackOnline(() => discardOutdated({ id, content }));
    });
  }

  /** Resolves to the new draft's id, or to nothing if there is too little to save. */
  async function create(): Promise<number | undefined> {
    const { state, saved, isPrivate, setSaved, setState } = now();
    // A private draft is becoming a room's post, and the member is being asked for the room.
    if (saved?.isPrivate && !isPrivate) return undefined;
    if (status.isPublished()) return undefined;
    // What was saved in a draft that has ended comes along.
    const content = saved ? carriedContent({ state, saved, form: state.form }) : state.content;
    const whole = { state: { ...state, content }, isPrivate };
    if (!requests.canCreate(whole)) return undefined;
    const { draft, written: sent } = await show(() => requests.create(whole, addUnanswered));
    if (!draft) return undefined;
    await placeChosen();
    const { outdated, unanswered: _, ...current } = now().state;
    if (outdated) discardOutdated(outdated);
    const { formId } = current;
    const hasOtherForm = formId !== sent.state.formId && formId !== draft.form?.id;
    // The author has chosen another place meanwhile, and a stored post keeps its form.
    if (hasOtherForm || sent.isPrivate !== now().isPrivate) {
      setState({ ...current, outdated: { id: draft.id, content: draft.content } });
      return create();
    }
    setSaved(draft);
    setState({ ...current, postId: draft.id });
    refetchDrafts();
    return draft.id;
  }

  /** Sends what the stored draft lacks. Resolves to the reason if that fails. */
  async function save(draft: KnownPost): Promise<{ error?: unknown }> {
    const { state, isSaved } = getChanges();
    if (isSaved) return {};
    const setAnswered = addUnanswered(state);
    try {
      const answer = await requests.update(draft, state);
      setAnswered();
      const { saved, refreshForm, ...current } = now();
      // The author may have started a new post while the request was in flight.
      if (!answer || answer.id !== current.state.postId) return {};
      versions.receive(answer, state);
      if (hasDropped(answer, { state, saved })) void refreshForm();
      return {};
    } catch (error) {
      markHandled(error);
      if (isServerRejection(error)) setAnswered();
      return { error };
    }
  }

  /**
   * Saves what is new on top of the draft as it is on the server, or in a new draft if this one has ended.
   * After a lost answer, it looks what has arrived. Resolves to false if the author must decide first.
   */
  async function update(): Promise<boolean> {
    const draft = status.current();
    if (!draft) return true;
    return show(async () => {
      let error: unknown;
      for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
        const newest = await fetchPost(draft.id, { isRepeatable: attempt > 1 });
        if (draft.id !== now().state.postId) return true;
        if (!newest || !isOpen(newest)) {
          await create();
          return true;
        }
        if (isServerRejection(error)) throw error;
        if (!versions.receive(newest)) return false;
        const result = await save(newest);
        if (!result.error) return true;
        error = result.error;
      }
      throw error;
    });
  }

  /**
   * Publishes or schedules the draft. If no answer comes, it looks whether the request has arrived:
   * now or, if the line stays down, when the draft's status is asked for again. Resolves to nothing if
   * the author has written on meanwhile.
   */
  async function publish({ send, isRepeatable }: Publication, postId: number) {
    const { state, setState } = now();
    setState({ ...state, sent: asSent(state) });
    try {
      const answer = await send(postId, getChanges().state);
      if (!answer) throw new PhraseError('error_publishing_post');
      return answer;
    } catch (error) {
      markHandled(error);
      if (isRepeatable || isServerRejection(error) || error instanceof PhraseError) throw error;
      const post = await fetchPost(postId, { isRepeatable: true }).catch(() => null);
      if (!post || statusOf(post) === 'open') throw error;
      return statusOf(post) === 'ended' ? undefined : post;
    }
  }

  return { ...saving, ...status, ...versions, choosePlace, create, update, publish };
}
