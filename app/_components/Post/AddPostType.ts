/** What the composer starts with: a post for a room, or one for chosen members. */
export const AddPostType = { Regular: 'Regular', Private: 'Private' } as const;
export type AddPostType = keyof typeof AddPostType;
