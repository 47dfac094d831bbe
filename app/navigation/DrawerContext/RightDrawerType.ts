/** What the right drawer can hold. */
export const RightDrawerType = {
  addPost: 'addPost',
  addUser: 'addUser',
  draftPost: 'draftPost',
} as const;
export type RightDrawerType = keyof typeof RightDrawerType;
