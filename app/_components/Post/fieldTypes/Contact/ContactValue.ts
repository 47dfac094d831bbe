/** Whom readers can write to. Rooms of older posts are called loops. */
export interface ContactValue {
  type?: 'users' | 'room' | 'loop';
  id?: number;
  name?: string;
  image?: string;
  button_label?: string;
}
