import { useApolloClient, useFragment } from '@apollo/client/react';
import { useTheme } from '@emotion/react';
import { dayjs } from 'app/_helpers/dayjs';
import { useTimeText } from 'app/_helpers/hooks/useTimeText';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { SEARCH_FOR_EVENTS } from 'app/vantor/gql/src/search/query/searchForEvents';
import type { EditedPost } from 'app/vantor/hooks/posts/subscriptions/PostUpdates';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { usePostPublishedInHomefeedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInHomefeedSubscription';
import { usePostPublishedInRoomSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { useRecurringEventsDoneProcessing } from 'app/vantor/hooks/posts/subscriptions/useRecurringEventsDoneProcessing';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useCallback, useEffect, useMemo, useReducer, useState } from 'react';
import {
  addResponse,
  type CalendarEvent,
  calendarEvents,
  colorEvents,
  type FoundEvent,
  folderColorsMap,
  isShownAsIs,
  lastTurn,
  noEvents,
  roomColor,
} from '../calendarEvents';

interface EventSearch {
  /** For example "3-2024". Defaults to the current month. */
  monthYear?: string;
  roomId?: number;
}

interface SearchState {
  input?: EventSearch;
  loading: boolean;
  /** The last response has arrived. A refetch keeps it on screen. */
  isLoaded?: boolean;
  error?: unknown;
}

/** Leaves out the events whose post is deleted, as far as the cache knows. */
function useKnownPosts(events: CalendarEvent[]) {
  const { data: posts } = useFragment({
    fragment: POST_DETAILS_FIELDS,
    fragmentName: 'postDetailsFields',
    from: useMemo(() => events.map(({ id }) => `Post:${id}`), [events]),
  });
  return useMemo(() => {
    const deleted = new Set(posts.map((post) => post?.deleted && post.id));
    return events.filter(({ id }) => !deleted.has(id));
  }, [events, posts]);
}

/**
 * Collects the events of every month searched so far. Searches may overlap in time, which one
 * watched query can't do. Use a new instance for each room. New posts, which may be events, make it
 * search again, and so do those that leave a room. Call `followPost` with the changes of shown events.
 */
export function useSearchForEvents(roomId: number | undefined) {
  const client = useApolloClient();
  const { color: colors } = useTheme();
  const [saved, save] = useReducer(addResponse, noEvents);
  const [searches, setSearches] = useState<Record<string, SearchState>>({});

  /** Never rejects: a failure is reported in `error`. */
  const searchEvents = useCallback(
    async (input?: EventSearch) => {
      const key = `${input?.roomId}/${input?.monthYear}`;
      const request = { query: SEARCH_FOR_EVENTS, variables: input ? { input } : {} };
      const report = (state: SearchState) =>
        setSearches((all) => ({ ...all, [key]: { ...all[key], input, ...state } }));
      const show = (events?: FoundEvent[]) =>
        events &&
        save({ key, events, isGlobal: !input?.roomId, folderColors: folderColorsMap(events) });

      report({ loading: true, error: undefined });
      show(client.readQuery(request)?.searchForEvents);
      try {
        const { data } = await client.query({ ...request, fetchPolicy: 'network-only' });
        show(data?.searchForEvents);
        report({ loading: false, isLoaded: true });
      } catch (error) {
        report({ loading: false, isLoaded: false, error });
      }
    },
    [client],
  );

  const states = Object.values(searches);
  const loading = states.some((search) => search.loading && !search.isLoaded);
  const error = states.find((search) => search.error)?.error;
  // All months, because a series may reach into any of them.
  const refetch = () => Promise.all(states.map(({ input }) => searchEvents(input)));

  const placed = useMemo(() => calendarEvents(saved), [saved]);
  const now = useTimeText(() => lastTurn(placed, dayjs().unix()));
  const events = useMemo(() => colorEvents(placed, { colors, now }), [placed, colors, now]);
  const eventRooms = useMemo(
    () => saved.rooms.map((room, index) => ({ ...room, color: roomColor(colors, index) })),
    [saved.rooms, colors],
  );

  const isSearching = states.some((search) => search.loading);
  const markStale = useLiveRefetch(refetch, { isPaused: isSearching });
  const allEvents = useKnownPosts(events);
  const followPost = (post: EditedPost) => {
    const event = events.find(({ id }) => id === post.id);
    // What a running search answers may be older than this change.
    if (isSearching || !event || !isShownAsIs(event, post)) markStale();
  };
  const { doneProcessing } = useRecurringEventsDoneProcessing({});
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  const { homefeedHasNewPost } = usePostPublishedInHomefeedSubscription({ skip: Boolean(roomId) });
  const postChanges = usePostChanges((id) => !roomId || id === roomId);
  const changes = doneProcessing + roomHasNewPost + homefeedHasNewPost + postChanges;
  useEffect(() => {
    if (changes) markStale();
  }, [changes, markStale]);
  // A deleted event may have taken its whole series along.
  const hasDeleted = allEvents.length < events.length;
  useEffect(() => {
    if (hasDeleted) markStale();
  }, [hasDeleted, markStale]);

  return { searchEvents, loading, error, refetch, followPost, data: { allEvents, eventRooms } };
}
