export interface PictureFile {
  /** The caption. */
  note?: string | null;
  name?: string | null;
}

const HAS_EXTENSION = /\.\w+$/;

/**
 * What a screen reader says in place of a picture: its caption, or else its file's name. A name
 * without an extension is an id, which pictures in texts used to be uploaded with.
 */
export const describeImage = ({ note, name }: PictureFile): string =>
  note?.trim() || (name && HAS_EXTENSION.test(name) ? name : '');
