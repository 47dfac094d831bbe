import type { Store } from '.';

export const TOPICS = [
  'subscribed_search',
  'subscribed_members',
  'subscribed_posts',
  'subscribed_rooms_folders',
  'added_to_room',
  'chat',
  'mentions',
  'likes',
  'task_assigned',
] as const;

export interface Channels {
  email: boolean;
  push: boolean;
}

/** A member's preferences, separate from their profile. */
export interface Choices {
  /** The list that the home screen opens with. */
  homefeedList: string;
  termsAccepted: boolean;
  /** Tutorials the member has seen, by type. */
  seenTutorials: Set<string>;
  /** Global on/off settings that cover all topics. */
  notified: Channels;
  topics: Record<string, Channels>;
  /** Minutes of inactivity before chat messages trigger a notification. */
  chatInactiveMinutes: number;
  /** Ids of links in the menu. */
  favorites: string[];
  /** Categories of the menu that the member has opened or closed. */
  openCategories: Map<string, boolean>;
  /** The member's ordered links above the home feed, by plugin id. */
  appLinks: Map<number, string[]>;
}

/** The member's preferences, created with defaults on first access. */
export function choicesOf({ choices }: Store, memberId: number): Choices {
  const known = choices.get(memberId);
  if (known) return known;
  const fresh: Choices = {
    homefeedList: 'postList',
    termsAccepted: false,
    seenTutorials: new Set(),
    notified: { email: true, push: true },
    topics: Object.fromEntries(TOPICS.map((name) => [name, { email: true, push: true }])),
    chatInactiveMinutes: 0,
    favorites: [],
    openCategories: new Map(),
    appLinks: new Map(),
  };
  choices.set(memberId, fresh);
  return fresh;
}
