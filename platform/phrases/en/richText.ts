/**
 * Labels for putting hashtags and mentions of teammates into a text.
 */
export const richText = {
  hashtag_mentions: 'Add hashtags',
  mention_teammate: 'Mention a teammate',
};
