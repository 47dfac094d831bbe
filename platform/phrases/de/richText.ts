export const richText = {
  hashtag_mentions: 'Hashtags hinzufügen',
  inline_image_upload: 'Bild hochladen',
  mention_teammate: 'Mitglied erwähnen',
  suggestions: 'Vorschläge',
};
