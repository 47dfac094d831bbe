import { mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import {
  getSearchHashtagEntity,
  getSearchUserEntity,
} from 'app/vantor/hooks/search/searchEntities';
import { createContext, type ReactNode, useCallback, useContext, useMemo } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PostStateAction } from '../PostContext/reducer';
import { useJoinedList } from './useJoinedList';

type Update = (entries: SearchEntity[]) => void;

interface MentionsAndHashtags {
  mentions: SearchEntity[];
  addMentions: Update;
  resetMentions: Update;
  tags: SearchEntity[];
  addTags: Update;
  resetTags: Update;
}

const noop = () => {};

const GlobalMentionContext = createContext<MentionsAndHashtags>({
  mentions: [],
  addMentions: noop,
  resetMentions: noop,
  tags: [],
  addTags: noop,
  resetTags: noop,
});

const MEMBERS = {
  keyOf: (entry: SearchEntity) => String(entry.typeSpecificProps?.id),
  entryOf: (id: string) => getSearchUserEntity({ id }),
};
const HASHTAGS = {
  keyOf: (entry: SearchEntity) => entry.label,
  entryOf: (tag: string) => getSearchHashtagEntity({ tag }),
};

/** Provides a post's mentions and hashtags to their pickers and to the rich-text fields. */
export function GlobalMentionAndHashtagContextProvider({ children }: { children: ReactNode }) {
  const { saved, state, dispatch } = usePostContextState();
  const { mentions: joinedMentions, tags: joinedTags } = state.content ?? {};

  const [mentions, addMentions, resetMentions] = useJoinedList(MEMBERS, {
    joined: joinedMentions,
    picked: state.picks?.['@mentions'],
    saved: useMemo(
      () => mentionsOf(saved).map(({ user_id: id, alias }) => getSearchUserEntity({ id, alias })),
      [saved],
    ),
    onChange: useCallback(
      (ids: string, picked: SearchEntity[]) => {
        dispatch({ type: PostStateAction.addPicks, picks: { '@mentions': picked } });
        dispatch({ type: PostStateAction.updateContent, contentUpdates: { mentions: ids } });
      },
      [dispatch],
    ),
  });
  const [tags, addTags, resetTags] = useJoinedList(HASHTAGS, {
    joined: Array.isArray(joinedTags) ? '' : joinedTags,
    saved: useMemo(() => saved?.content?.tags?.map(HASHTAGS.entryOf) ?? [], [saved]),
    // A hashtag's key is all there is to it.
    picked: undefined,
    onChange: useCallback(
      // The server expects an empty list for "no tags", but an empty string for "no mentions".
      (labels: string) =>
        dispatch({ type: PostStateAction.updateContent, contentUpdates: { tags: labels || [] } }),
      [dispatch],
    ),
  });

  const value = useMemo(
    () => ({ mentions, addMentions, resetMentions, tags, addTags, resetTags }),
    [mentions, addMentions, resetMentions, tags, addTags, resetTags],
  );
  return <GlobalMentionContext value={value}>{children}</GlobalMentionContext>;
}

export const useGlobalMentionHashtagContext = () => useContext(GlobalMentionContext);
