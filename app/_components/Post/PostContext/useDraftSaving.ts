import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { DraftAutosaver } from './DraftAutosaver';
import { keepAsNewPost, TEXT_IS_KEPT } from './keepAsNewPost';
import { hasOwnContent } from './presets';
import { leftOut } from './receiveForm';
import { EventEditMode, type PostEditorState, PostMode } from './types';
import type { DraftNews } from './useDraftVersions';
import { type Publication, useServerDraft, type WrittenDraft } from './useServerDraft';
import { useSight } from './useSight';

interface DraftSavingOptions extends WrittenDraft {
  live: Readonly<RefObject<PostEditorState>>;
  liveSaved: Readonly<RefObject<KnownPost | null>>;
  isPostEdited: boolean;
}

/** Saves a new post as a draft, automatically and on demand, until it is published or scheduled. */
export function useDraftSaving(options: DraftSavingOptions) {
  const { mode, state, saved, isPostEdited, live, liveSaved } = options;
  const rendered = useLatest(options);
  const now = useCallback(
    () => ({ ...rendered.current, state: live.current, saved: liveSaved.current }),
    [rendered, live, liveSaved],
  );
  const draft = useServerDraft(options, now);
  const { endedPost, news } = draft;
  const [isPublishing, setPublishing] = useState(false);
  const [endedDraft, setEndedDraft] = useState<KnownPost | null>(null);
  if (endedPost && !isPublishing && endedPost.id !== endedDraft?.id) setEndedDraft(endedPost);
  const sight = useSight(news ?? endedDraft, isPublishing);

  const { enqueueError } = useErrorSnackbar();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const latest = useLatest({
    draft,
    endedDraft,
    seenNews: sight.isShown ? news : null,
    update() {
      // Who writes on after reading what was taken over needs no notice any more.
      if (sight.isRead && !news?.contested.length) draft.settle(news);
      return draft.update();
    },
    reportLoss: () => enqueueError(translate('error_saving_draft')),
    keepText() {
      const { state, saved, isPrivate } = now();
      keepAsNewPost({ state, saved, isPrivate, eventEditMode: EventEditMode.only_one });
      enqueueSnackbar(translate('draft_changed_elsewhere'), TEXT_IS_KEPT);
    },
  });
  const [autosaver] = useState(
    () =>
      new DraftAutosaver({
        create: () => latest.current.draft.create(),
        update: () => latest.current.update(),
        draftId: () => latest.current.draft.current()?.id,
        mayBeOvertaken: () => latest.current.draft.hasUnanswered(),
        isWritten: () => now().saved !== null || hasOwnContent(now().state),
        reportLoss: () => latest.current.reportLoss(),
        keepText: () => latest.current.keepText(),
      }),
  );

  /** The last unsaved state reported to the autosaver. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    // Who takes their change back decides for the other version.
    const isContested = Boolean(news?.contested.length);
    const isChanged = saved ? isPostEdited || isContested : hasOwnContent(state);
    if (mode !== PostMode.add || !isChanged) {
      reported.current = undefined;
    } else if (!isEqual(reported.current, state)) {
      reported.current = state;
      autosaver.changed();
    }
  });

  useEffect(
    () => () => {
      const last = rendered.current;
      if (last.mode !== PostMode.add) return;
      last.flushInputs();
      if (now().state !== last.state) autosaver.changed();
      autosaver.leave();
    },
    [autosaver, rendered, now],
  );

  const getSettledState = useCallback(async () => {
    now().flushInputs();
    await autosaver.settled();
    return now().state;
  }, [autosaver, now]);

  const setPublishingPost = useCallback(
    (isPublishing: boolean) => {
      autosaver.setPublishing(isPublishing);
      setPublishing(isPublishing);
    },
    [autosaver],
  );

  const sendDraft = useCallback(
    async (publication: Publication, seen: DraftNews | null) => {
      async function send() {
        // A save in flight that arrived later would be refused, or overwrite the post.
        await getSettledState();
        const [{ post, status }, isFormKnown] = await Promise.all([
          latest.current.draft.fetchStatus(),
          now().refreshForm(),
        ]);
        const settled = await getSettledState();
        if (post && status === 'published') return { post, state: settled };
        // Once the member has heard of that, the text goes on as a new draft.
        const hasJustEnded = status === 'ended' && post?.id !== latest.current.endedDraft?.id;
        if (hasJustEnded || !isFormKnown) return undefined;
        if (post && status !== 'ended') latest.current.draft.receive(post);
        if (latest.current.draft.hasNews()) return undefined;
        const postId = await autosaver.create();
        if (!postId) throw new PhraseError('error_creating_draft');
        const { state } = now();
        const answer = await latest.current.draft.publish(publication, postId);
        return answer && { post: answer, state };
      }
      setPublishingPost(true);
      latest.current.draft.settle(seen);
      let result: Awaited<ReturnType<typeof send>>;
      try {
        result = await send();
      } finally {
        // After a success it stays that way, since the composer closes.
        if (!result) setPublishingPost(false);
      }
      return result;
    },
    [autosaver, latest, now, getSettledState, setPublishingPost],
  );

  const hasUnsavedChanges = useCallback(() => {
    flushSync(now().flushInputs);
    // `isPostEdited` may lag behind: on a busy device, the last change hasn't rendered yet.
    const { state, saved, isSuperAdmin } = now();
    if (leftOut(state).length) return true;
    if (!saved) return hasOwnContent(state);
    return latest.current.draft.savingDraft || checkIfPostIsEdited({ state, saved, isSuperAdmin });
  }, [latest, now]);

  const saveDraftNow = useCallback(
    async (seen: DraftNews | null = null) => {
      flushSync(now().flushInputs);
      latest.current.draft.settle(seen);
      return (await autosaver.saveNow()) || latest.current.draft.isPublished();
    },
    [autosaver, latest, now],
  );

  return {
    savingDraft: draft.savingDraft,
    errorSaving: draft.errorSaving,
    endedDraft,
    news,
    hasUnreadNotice: !sight.isRead,
    getSeenNews: useCallback(() => latest.current.seenNews, [latest]),
    takeOtherVersion: useCallback(
      () => latest.current.draft.settle(latest.current.seenNews, { isTaken: true }),
      [latest],
    ),
    getDraftCheck: useCallback(
      (seen: DraftNews | null) => latest.current.draft.getDraftCheck(seen),
      [latest],
    ),
    createPostDraftByTypeReturnPostId: autosaver.create,
    createUpdatePostDraft: autosaver.save,
    saveDraftNow,
    hasUnsavedChanges,
    getSettledState,
    setPublishingPost,
    sendDraft,
  };
}
