export const header = {
  back_to_list: 'Zurück zur Liste',
  invite_people: 'Personen einladen',
  new_post: 'Neuer Beitrag',
  open_menu: 'Menü',
  search: 'Suchen',
};
