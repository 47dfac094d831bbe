/** Lists, their menus and loading states. */
export const lists = {
  framed_content: 'Formatted content',
  choice_not_loaded: 'The current choice could not be loaded.',
  image_not_loaded: 'This picture could not be loaded.',
  loading_more: 'Loading more…',
  more_actions: 'More actions',
  no_results: 'Nothing here yet',
  no_results_found: 'No results found',
  pull_to_refresh: 'Pull to refresh',
  video_not_playable: 'This video can’t be played here.',
  view_image: 'View image',
};
