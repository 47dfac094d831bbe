/**
 * Titles of side panels, and names for the handles that set widths.
 */
export const panes = {
  panel_draft: 'Entwurf',
  panel_invitation: 'Leute einladen',
  panel_new_post: 'Neuer Beitrag',
  panel_not_available_yet: 'Dieses Formular gibt es noch nicht.',
  resize_list: 'Breite der Liste',
  resize_panel: 'Breite des Bereichs',
};
