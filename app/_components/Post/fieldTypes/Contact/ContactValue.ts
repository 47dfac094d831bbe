/** The member or room that readers can contact. Older posts call a room a "loop". */
export interface ContactValue {
  type?: 'users' | 'room' | 'loop';
  id?: number;
  name?: string;
  image?: string;
  button_label?: string;
}
