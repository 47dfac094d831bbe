import { keepControl } from 'app/_helpers/keepControl';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { flushSync } from 'react-dom';
import { changesToSave } from './changesToSave';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { receiveDraft, takeParts } from './receiveDraft';
import { withDropped } from './receiveForm';
import type { PostEditorState, SentSave } from './types';
import { useLiveState } from './useLiveState';

/** What the author has written in the draft on another device, until they have settled it here. */
export interface DraftNews {
  /** The stored version that has it. */
  post: KnownPost;
  /** The parts that were only changed there. They are in the composer by now. */
  taken: string[];
  /** The parts that were changed here too, and wait for a decision. */
  contested: string[];
}

export interface OpenDraft {
  state: PostEditorState;
  /** The stored version that the author writes on. A save replaces what this one has, and nothing else. */
  saved: KnownPost | null;
  setState: (state: PostEditorState) => void;
  setSaved: (draft: KnownPost) => void;
  flushInputs: () => void;
  isSuperAdmin: boolean;
}

/** The working copy of a draft beside the versions that its author's other devices store. */
export function useDraftVersions(written: OpenDraft, now: () => OpenDraft) {
  const [latestNews, setNews, liveNews] = useLiveState<DraftNews | null>(() => null);
  /** Nothing once the author has started another post. */
  const newsOf = ({ state }: OpenDraft, news: DraftNews | null) =>
    news?.post.id === state.postId ? news : null;
  const newsNow = () => newsOf(now(), liveNews.current);

  /** The draft as it is on the screen, where the warning quotes the other version. */
  function onScreen(): OpenDraft {
    const news = newsNow();
    return news?.contested.length ? { ...now(), saved: news.post } : now();
  }
  const merge = (draft: OpenDraft, newest: KnownPost, answered?: PostEditorState) =>
    receiveDraft({ ...draft, saved: draft.saved ?? newest, answered }, newest);
  function hasMore(newest: KnownPost, draft: OpenDraft, answered?: PostEditorState) {
    const { taken, contested } = merge(draft, newest, answered);
    return taken.length + contested.length > 0;
  }

  /**
   * The author has seen these news, and goes on: with what was written here, or with the other version. News
   * that they haven't seen stay.
   */
  function settle(seen: DraftNews | null, { isTaken = false } = {}) {
    if (!seen || seen !== newsNow()) return;
    const { post, contested } = seen;
    flushSync(() => {
      const { state, setState, setSaved } = now();
      if (isTaken) setState(takeParts(state, post, contested));
      if (contested.length) setSaved(post);
      setNews(null);
    });
  }

  return {
    news: newsOf(written, latestNews),
    /** Whether there are any, also before they have rendered. */
    hasNews: () => newsNow() !== null,
    settle,

    /**
     * Goes on with the draft as the server has it now. Returns false if its author must decide first,
     * since they have changed the same part here and on another device. `answered` is the save that this
     * version answers.
     */
    receive(newest: KnownPost, answered?: PostEditorState): boolean {
      now().flushInputs();
      const written = now();
      // What a removed field had stays here until `receiveForm` moves it.
      const stored = withDropped(newest, written.saved);
      const isNew = hasMore(stored, onScreen(), answered);
      const { state, saved, taken, contested } = merge(written, stored, answered);
      const isOver = Boolean(newsNow()?.contested.length) && !contested.length;
      const show = () => {
        if (state !== written.state) written.setState(state);
        written.setSaved(saved);
        if (isNew) setNews({ post: stored, taken, contested });
        else if (isOver) setNews(null);
      };
      keepControl(() => flushSync(show));
      return !contested.length;
    },

    /** For what is being sent. The page may end before the answer. Call the returned function after that. */
    addUnanswered({ unanswered: _, ...sent }: SentSave) {
      const { state, setState } = now();
      setState({ ...state, unanswered: [...(state.unanswered ?? []), sent] });
      return () => {
        const { state, setState } = now();
        setState({ ...state, unanswered: state.unanswered?.filter((one) => one !== sent) });
      };
    },

    hasUnanswered: () => Boolean(now().state.unanswered?.length),

    /** Returns a function that tells whether the author has seen all that a stored version has. */
    getDraftCheck(seen: DraftNews | null) {
      settle(seen);
      const hasSeenAll = !newsNow();
      const draft = onScreen();
      return (newest: KnownPost) => hasSeenAll && !hasMore(withDropped(newest, draft.saved), draft);
    },

    /** What the stored version lacks, with all that isn't content. */
    getChanges() {
      const { state, saved, isSuperAdmin } = now();
      if (!saved) return { state, isSaved: false };
      const written = { state, saved, isSuperAdmin };
      const { content } = changesToSave({ ...written, newest: saved });
      const isSaved = !Object.keys(content).length && !checkIfPostIsEdited(written);
      return { state: { ...state, content }, isSaved };
    },
  };
}
