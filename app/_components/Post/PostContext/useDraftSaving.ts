import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { draftActions } from './draftActions';
import { keepAsNewPost, TEXT_IS_KEPT } from './keepAsNewPost';
import { hasOwnContent } from './presets';
import { EventEditMode, type PostEditorState, PostMode } from './types';
import type { DraftNews } from './useDraftVersions';
import { useServerDraft, type WrittenDraft } from './useServerDraft';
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
  /** The post at this moment, with what has not rendered yet. */
  const now = useCallback(
    () => ({ ...rendered.current, state: live.current, saved: liveSaved.current }),
    [rendered, live, liveSaved],
  );
  const draft = useServerDraft(options, now);
  const { endedPost, news, savingDraft, hasSaved, errorSaving } = draft;
  const isContested = Boolean(news?.contested.length);
  const [isPublishing, setPublishing] = useState(false);
  const [endedDraft, setEndedDraft] = useState<KnownPost | null>(null);
  if (endedPost && !isPublishing && endedPost.id !== endedDraft?.id) setEndedDraft(endedPost);
  const isRead = useSight(news ?? endedDraft, isPublishing);

  /** The news that the author had read when they last wrote on. */
  const passedNews = useRef<DraftNews>(null);

  const { enqueueError } = useErrorSnackbar();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const composer = useLatest({
    draft,
    endedDraft,
    seenNews: isRead ? news : null,
    setPublishing,
    autosave() {
      // Who writes on after reading what was taken over needs no notice any more.
      if (!isContested) draft.settle(passedNews.current);
      return draft.update();
    },
    reportLoss: () => enqueueError(translate('error_saving_draft')),
    keepText() {
      const { state, saved, isPrivate } = now();
      keepAsNewPost({ state, saved, isPrivate, eventEditMode: EventEditMode.only_one });
      enqueueSnackbar(translate('draft_changed_elsewhere'), TEXT_IS_KEPT);
    },
  });
  const [{ autosaver, ...actions }] = useState(() => draftActions(now, composer));

  /** The last unsaved state reported to the autosaver. */
  const reported = useRef<PostEditorState>(undefined);
  useEffect(() => {
    // What the requests leave in the state is no change.
    const { unanswered, outdated, ...written } = state;
    // Who takes their change back decides for the other version.
    const isChanged = saved ? isPostEdited || isContested : hasOwnContent(state);
    if (mode !== PostMode.add || !isChanged) {
      reported.current = undefined;
    } else if (!isEqual(reported.current, written)) {
      reported.current = written;
      passedNews.current = isRead ? news : null;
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

  return {
    savingDraft,
    hasSaved,
    errorSaving,
    endedDraft,
    news,
    hasUnreadNotice: !isRead,
    choosePlace: draft.choosePlace,
    createPostDraftByTypeReturnPostId: autosaver.create,
    createUpdatePostDraft: autosaver.save,
    ...actions,
  };
}
