import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useRef } from 'react';
import { flushSync } from 'react-dom';
import { changesToSave } from './changesToSave';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { receiveDraft, takeParts } from './receiveDraft';
import { withDropped } from './receiveForm';
import type { PostEditorState } from './types';
import { useLiveState } from './useLiveState';

/** The stored version of a draft, if its author has changed the same parts here. */
export interface Rival {
  post: KnownPost;
  parts: string[];
}

interface OpenDraft {
  live: Readonly<RefObject<PostEditorState>>;
  setState: (state: PostEditorState) => void;
  flushInputs: () => void;
  liveSaved: Readonly<RefObject<KnownPost | null>>;
  setSaved: (draft: KnownPost) => void;
  isSuperAdmin: boolean;
}

/** The working copy of a draft beside the versions that its author's other devices store. */
export function useDraftVersions({ live, liveSaved, isSuperAdmin, ...draft }: OpenDraft) {
  const latest = useLatest(draft);
  const [rival, setRival, liveRival] = useLiveState<Rival | null>(() => null);
  /** What was sent from here without an answer. It may arrive late, even after a later save. */
  const unanswered = useRef<PostEditorState[]>([]);

  /** The draft as it is here at this moment. */
  const snapshot = () => ({
    state: live.current,
    saved: liveSaved.current,
    unanswered: unanswered.current,
    isSuperAdmin,
  });

  return {
    rival,

    /**
     * Goes on with the draft as the server has it now. Returns false if its author must decide first,
     * since they have changed the same part here and on another device. `answered` is the save that this
     * version answers.
     */
    receive(newest: KnownPost, answered?: PostEditorState): boolean {
      latest.current.flushInputs();
      const { saved: last, ...written } = snapshot();
      // What a removed field had stays here until `receiveForm` moves it.
      const stored = withDropped(newest, last);
      const draft = { ...written, saved: last ?? stored, answered };
      const { state, saved, contested } = receiveDraft(draft, stored);
      flushSync(() => {
        if (state !== written.state) latest.current.setState(state);
        latest.current.setSaved(saved);
        setRival(contested.length ? { post: stored, parts: contested } : null);
      });
      return !contested.length;
    },

    /** For a save that may have arrived. */
    addUnanswered(sent: PostEditorState) {
      unanswered.current = [...unanswered.current, sent];
    },

    hasUnanswered: () => unanswered.current.length > 0,

    /**
     * Goes on with what was written here, as for whoever saves or publishes below the warning, or with the
     * other version.
     */
    settleRival({ isTaken = false } = {}) {
      if (!liveRival.current) return;
      const { post, parts } = liveRival.current;
      flushSync(() => {
        if (isTaken) latest.current.setState(takeParts(live.current, post, parts));
        latest.current.setSaved(post);
        setRival(null);
      });
    },

    /** Returns a function that tells whether a version has nothing that isn't shown here. */
    getDraftCheck() {
      const { saved, ...written } = snapshot();
      return (newest: KnownPost) => {
        if (!saved) return true;
        const received = receiveDraft({ ...written, saved }, withDropped(newest, saved));
        return received.state === written.state && !received.contested.length;
      };
    },

    /** What the stored version lacks, with all that isn't content. */
    getChanges() {
      const state = live.current;
      const saved = liveSaved.current;
      if (!saved) return { state, isSaved: false };
      const written = { state, saved, isSuperAdmin };
      const { content } = changesToSave({ ...written, newest: saved });
      const isSaved = !Object.keys(content).length && !checkIfPostIsEdited(written);
      return { state: { ...state, content }, isSaved };
    },
  };
}
