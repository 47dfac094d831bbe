import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { type RefObject, useRef } from 'react';
import { flushSync } from 'react-dom';
import { changesToSave } from './changesToSave';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { receiveDraft } from './receiveDraft';
import { withDropped } from './receiveForm';
import type { PostEditorState } from './types';
import { useLiveState } from './useLiveState';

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
  /** The stored version in which a part differs that was also changed here. */
  const [rival, setRival, liveRival] = useLiveState<KnownPost | null>(() => null);
  /** What was sent from here, as long as nobody knows whether it arrived. */
  const unanswered = useRef<PostEditorState[]>([]);

  /** The draft as it is here at this moment. */
  const snapshot = () => ({
    state: live.current,
    saved: liveSaved.current,
    unanswered: unanswered.current,
    isSuperAdmin,
  });

  return {
    /** The next save that the author asks for replaces the other version. */
    isContested: rival !== null,

    /**
     * Goes on with the draft as the server has it now. Returns false if its author must decide first,
     * since they have changed the same part here and on another device. `answered` is the save that this
     * version answers.
     */
    receive(newest: KnownPost, answered?: PostEditorState): boolean {
      latest.current.flushInputs();
      if (answered) unanswered.current = [];
      const { saved: last, ...written } = snapshot();
      // What a removed field had stays here until `receiveForm` moves it.
      const stored = withDropped(newest, last);
      const draft = { ...written, saved: last ?? stored, answered };
      const { state, saved, isContested } = receiveDraft(draft, stored);
      flushSync(() => {
        if (state !== written.state) latest.current.setState(state);
        latest.current.setSaved(saved);
        setRival(isContested ? stored : null);
      });
      return !isContested;
    },

    /** For a save that may have arrived. */
    addUnanswered(sent: PostEditorState) {
      unanswered.current = [...unanswered.current, sent];
    },

    /** Who saves or publishes below the warning has decided. */
    replaceRival() {
      const stored = liveRival.current;
      if (!stored) return;
      flushSync(() => {
        latest.current.setSaved(stored);
        setRival(null);
      });
    },

    /** Returns a function that tells whether a version has nothing that isn't shown here. */
    getDraftCheck() {
      const { saved, ...written } = snapshot();
      return (newest: KnownPost) => {
        if (!saved) return true;
        const received = receiveDraft({ ...written, saved }, withDropped(newest, saved));
        return received.state === written.state && !received.isContested;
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
