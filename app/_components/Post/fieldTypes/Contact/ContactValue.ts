/** The member or room that readers can contact. Older posts call a room a "loop". */
export interface ContactValue {
  type?: 'users' | 'room' | 'loop';
  id?: number;
  name?: string;
  image?: string;
  svgIcon?: object;
  button_label?: string;
}

/** A field's stored value as a contact; empty if there is none. */
export const toContact = (value: unknown): ContactValue =>
  (typeof value === 'object' && value) || {};
