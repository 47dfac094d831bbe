import { isImageUrl } from 'lib/storedHTML/isImageUrl';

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
export function toContact(value: unknown): ContactValue {
  const contact: ContactValue = (typeof value === 'object' && value) || {};
  // The post's author may have sent any picture.
  const { image, ...others } = contact;
  return typeof image === 'string' && isImageUrl(image) ? contact : others;
}
