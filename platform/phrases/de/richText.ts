export const richText = {
  hashtag_mentions: 'Hashtags hinzufügen',
  inline_image_upload: 'Bild-Upload',
  mention_teammate: 'Teammitglied erwähnen',
  suggestions: 'Vorschläge',
};
