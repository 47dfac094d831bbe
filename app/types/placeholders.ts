/** Marks the place of the posts in a newsletter's design. */
export const NEWSLETTER_LIST_PLACEHOLDER = '[NEWSLETTER_POSTS]';
