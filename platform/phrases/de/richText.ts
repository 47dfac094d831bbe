export const richText = {
  hashtag_mentions: 'Hashtags hinzufügen',
  mention_teammate: 'Teammitglied erwähnen',
  suggestions: 'Vorschläge',
};
