/** Names of the header’s buttons. */
export const header = {
  back_to_list: 'Back to the list',
  invite_people: 'Invite people',
  new_post: 'New post',
  open_menu: 'Menu',
  search: 'Search',
};
