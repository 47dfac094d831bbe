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

/** What members have arranged for themselves, beside their profile. */
export interface Choices {
  /** The list that the home screen opens with. */
  homefeedList: string;
  termsAccepted: boolean;
  /** Tutorials the member has been through, by kind. */
  seenTutorials: Set<string>;
  /** Switches over all notifications. */
  notified: Channels;
  topics: Record<string, Channels>;
  /** Minutes away before a chat message is notified. */
  chatInactiveMinutes: number;
  /** Ids of links in the menu. */
  favorites: string[];
  /** Categories of the menu that the member has opened or closed. */
  openCategories: Map<string, boolean>;
  /** Links above the home feed in the member's own order, by the id of the plugin that offers them. */
  appLinks: Map<number, string[]>;
}

/** The member's choices; whoever never chose has the usual ones. */
export function choicesOf({ choices }: Store, memberId: number): Choices {
  const known = choices.get(memberId);
  if (known) return known;
  const fresh: Choices = {
    homefeedList: 'postList',
    termsAccepted: false,
    seenTutorials: new Set(),
    notified: { email: true, push: true },
    topics: Object.fromEntries(TOPICS.map((name) => [name, { email: true, push: true }])),
    chatInactiveMinutes: 5,
    favorites: [],
    openCategories: new Map(),
    appLinks: new Map(),
  };
  choices.set(memberId, fresh);
  return fresh;
}
