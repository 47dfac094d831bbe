export const richText = {
  hashtag_mentions: 'Add hashtags',
  inline_image_upload: 'Image upload',
  mention_teammate: 'Mention a teammate',
  suggestions: 'Suggestions',
};
