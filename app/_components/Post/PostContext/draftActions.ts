import { PhraseError } from 'app/_translate/PhraseError';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { RefObject } from 'react';
import { flushSync } from 'react-dom';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { DraftAutosaver } from './DraftAutosaver';
import { hasOwnContent } from './presets';
import { leftOut } from './receiveForm';
import type { DraftNews } from './useDraftVersions';
import type { Publication, useServerDraft, WrittenDraft } from './useServerDraft';

interface Composer {
  draft: ReturnType<typeof useServerDraft>;
  /** The one that has ended last, and of which its author has heard. */
  endedDraft: KnownPost | null;
  /** The news that have been in plain sight. */
  seenNews: DraftNews | null;
  setPublishing: (isPublishing: boolean) => void;
  autosave: () => Promise<boolean>;
  reportLoss: () => void;
  keepText: () => void;
}

/** The ways in which a new post is saved, published and left. `PostContext` describes them. */
export function draftActions(now: () => WrittenDraft, composer: Readonly<RefObject<Composer>>) {
  const draft = () => composer.current.draft;
  const autosaver = new DraftAutosaver({
    create: () => draft().create(),
    update: () => composer.current.autosave(),
    draftId: () => draft().current()?.id,
    mayBeOvertaken: () => draft().hasUnanswered(),
    isWritten: () => now().saved !== null || hasOwnContent(now().state),
    reportLoss: () => composer.current.reportLoss(),
    keepText: () => composer.current.keepText(),
  });

  async function getSettledState() {
    now().flushInputs();
    await autosaver.settled();
    return now().state;
  }

  function setPublishingPost(isPublishing: boolean) {
    autosaver.setPublishing(isPublishing);
    composer.current.setPublishing(isPublishing);
  }

  async function publish(publication: Publication) {
    // A save in flight that arrived later would be refused, or overwrite the post.
    await getSettledState();
    const [{ post, status }, isFormKnown] = await Promise.all([
      draft().fetchStatus(),
      now().refreshForm(),
    ]);
    const settled = await getSettledState();
    if (post && status === 'published') return { post, state: settled };
    // Once the member has heard of that, the text goes on as a new draft.
    const hasJustEnded = status === 'ended' && post?.id !== composer.current.endedDraft?.id;
    if (hasJustEnded || !isFormKnown) return undefined;
    if (post && status !== 'ended') draft().receive(post);
    if (draft().hasNews()) return undefined;
    const postId = await autosaver.create();
    if (!postId) throw new PhraseError('error_creating_draft');
    const { state } = now();
    const answer = await draft().publish(publication, postId);
    return answer && { post: answer, state };
  }

  return {
    autosaver,
    getSettledState,
    setPublishingPost,

    async sendDraft(publication: Publication, seen: DraftNews | null) {
      setPublishingPost(true);
      draft().settle(seen);
      let sent: Awaited<ReturnType<typeof publish>>;
      try {
        sent = await publish(publication);
      } finally {
        // After a success it stays that way, since the composer closes.
        if (!sent) setPublishingPost(false);
      }
      return sent;
    },

    async saveDraftNow(seen: DraftNews | null = null) {
      flushSync(now().flushInputs);
      draft().settle(seen);
      return (await autosaver.saveNow()) || draft().isPublished();
    },

    hasUnsavedChanges() {
      flushSync(now().flushInputs);
      // `isPostEdited` may lag behind: on a busy device, the last change hasn't rendered yet.
      const { state, saved, isSuperAdmin } = now();
      if (leftOut(state).length) return true;
      // A draft of the other kind is deleted before there is a new one.
      if (!saved || !state.postId) return hasOwnContent(state);
      return draft().savingDraft || checkIfPostIsEdited({ state, saved, isSuperAdmin });
    },

    getSeenNews: () => composer.current.seenNews,
    takeOtherVersion: () => draft().settle(composer.current.seenNews, { isTaken: true }),
    getDraftCheck: (seen: DraftNews | null) => draft().getDraftCheck(seen),
  };
}
