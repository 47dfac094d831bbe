import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCallback, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { DraftAutosaver } from './DraftAutosaver';
import { hasOwnContent } from './presets';
import { leftOut } from './receiveForm';
import { type PostEditorState, PostMode } from './types';
import { type Publication, useServerDraft, type WrittenDraft } from './useServerDraft';

interface DraftSavingOptions extends WrittenDraft {
  isPostEdited: boolean;
}

/** Saves a new post as a draft, automatically and on demand, until it is published or scheduled. */
export function useDraftSaving(options: DraftSavingOptions) {
  const { mode, state, saved, isPostEdited } = options;
  const draft = useServerDraft(options);
  const { endedPost, rival } = draft;
  const [isPublishing, setPublishing] = useState(false);
  const [endedDraft, setEndedDraft] = useState<KnownPost | null>(null);
  if (endedPost && !isPublishing && endedPost.id !== endedDraft?.id) setEndedDraft(endedPost);

  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const latest = useLatest({
    ...options,
    draft,
    endedDraft,
    reportLoss: () => enqueueError(translate('error_saving_draft')),
  });
  const isWritten = () =>
    latest.current.saved !== null || hasOwnContent(latest.current.live.current);
  const [autosaver] = useState(
    () =>
      new DraftAutosaver({
        create: () => latest.current.draft.create(),
        update: () => latest.current.draft.update(),
        draftId: () => latest.current.draft.current()?.id,
        mayBeOvertaken: () => latest.current.draft.hasUnanswered(),
        isWritten,
        reportLoss: () => latest.current.reportLoss(),
      }),
  );

  /** The last unsaved state reported to the autosaver. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    // Who takes their change back decides for the other version.
    const isChanged = saved ? isPostEdited || rival !== null : hasOwnContent(state);
    if (mode !== PostMode.add || !isChanged) {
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

  const setPublishingPost = useCallback(
    (isPublishing: boolean) => {
      autosaver.setPublishing(isPublishing);
      setPublishing(isPublishing);
    },
    [autosaver],
  );

  const sendDraft = useCallback(
    async (publication: Publication) => {
      async function send() {
        // A save in flight that arrived later would be refused, or overwrite the post.
        await getSettledState();
        const { refreshForm } = latest.current;
        const [{ post, status }, isFormKnown] = await Promise.all([
          latest.current.draft.fetchStatus(),
          refreshForm(),
        ]);
        const settled = await getSettledState();
        if (post && status === 'published') return { post, state: settled };
        // Once the member has heard of that, the text goes on as a new draft.
        const isNews = status === 'ended' && post?.id !== latest.current.endedDraft?.id;
        if (isNews || !isFormKnown) return undefined;
        if (post && status !== 'ended' && !latest.current.draft.receive(post)) return undefined;
        const postId = await autosaver.create();
        if (!postId) throw new PhraseError('error_creating_draft');
        const state = latest.current.live.current;
        const answer = await latest.current.draft.publish(publication, { postId, state });
        return answer && { post: answer, state };
      }
      setPublishingPost(true);
      latest.current.draft.settleRival();
      let result: Awaited<ReturnType<typeof send>>;
      try {
        result = await send();
      } finally {
        // After a success it stays that way, since the composer closes.
        if (!result) setPublishingPost(false);
      }
      return result;
    },
    [autosaver, latest, getSettledState, setPublishingPost],
  );

  const hasUnsavedChanges = useCallback(() => {
    flushSync(latest.current.flushInputs);
    const { live, saved, isSuperAdmin, draft } = latest.current;
    // `isPostEdited` may lag behind: on a busy device, the last change hasn't rendered yet.
    const state = live.current;
    if (leftOut(state).length) return true;
    if (!saved) return hasOwnContent(state);
    return draft.savingDraft || checkIfPostIsEdited({ state, saved, isSuperAdmin });
  }, [latest]);

  const saveDraftNow = useCallback(
    async ({ isDecided = false } = {}) => {
      flushSync(latest.current.flushInputs);
      if (isDecided) latest.current.draft.settleRival();
      return (await autosaver.saveNow()) || latest.current.draft.isPublished();
    },
    [autosaver, latest],
  );

  const takeRival = useCallback(
    () => latest.current.draft.settleRival({ isTaken: true }),
    [latest],
  );
  const getDraftCheck = useCallback(() => latest.current.draft.getDraftCheck(), [latest]);

  return {
    savingDraft: draft.savingDraft,
    errorSaving: draft.errorSaving,
    endedDraft,
    rival,
    takeRival,
    createPostDraftByTypeReturnPostId: autosaver.create,
    createUpdatePostDraft: autosaver.save,
    saveDraftNow,
    getDraftCheck,
    hasUnsavedChanges,
    getSettledState,
    setPublishingPost,
    sendDraft,
  };
}
