/** The search screen and its filters. */
export const searchScreen = {
  additional_filter_options: 'Additional filter options',
  dont_filter_by_attachments: 'Don’t filter by attachments',
  enter_keyword: 'Enter keyword',
  files: 'Files',
  filter_options: 'Filter options',
  images: 'Images',
  include_archived_content: 'Include archived content',
  most_recent: 'Most recent',
  most_relevant: 'Most relevant',
  search_disabled_users: 'Search disabled users',
  search_from_member: 'From member',
  search_header: 'Search',
  type: 'Type',
  video: 'Video',
};
