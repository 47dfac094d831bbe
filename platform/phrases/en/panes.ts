/** The panes of the frame and what can go wrong with them. */
export const panes = {
  panel_draft: 'Draft',
  panel_invitation: 'Invite people',
  panel_new_post: 'New post',
  panel_not_available_yet: 'This form is not available yet.',
  resize_list: 'Width of the list',
  resize_panel: 'Width of the panel',
};
