type Options = Record<string, unknown>;

/** In the order of their check boxes. */
export const mentionFlags = [
  { name: 'groupMention', labelId: 'group_mention' },
  { name: 'audienceTargeting', labelId: 'audience_targeting' },
  { name: 'searchAllRooms', labelId: 'search_all_rooms' },
  { name: 'postSuCreatorMention', labelId: 'post_su_creator_mention' },
  { name: 'roomOwnersOnly', labelId: 'room_owners_only' },
] as const;

const isFlag = (key: string) => mentionFlags.some(({ name }) => name === key);
const stored = (key: string) => (key === 'searchAllRooms' ? true : 1);

/** Stores the flags in their normal form: set, or left out. Other settings stay as they are. */
export const normalized = (options: Options): Options =>
  Object.fromEntries(
    Object.entries(options)
      .filter(([key, value]) => !isFlag(key) || value)
      .map(([key, value]) => [key, isFlag(key) ? stored(key) : value]),
  );
