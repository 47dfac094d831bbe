/**
 * Prompts for mentioning members and adding hashtags while writing.
 */
export const richText = {
  hashtag_mentions: 'Hashtags hinzufügen',
  mention_teammate: 'Mitglied erwähnen',
};
