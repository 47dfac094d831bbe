import type { Post } from '../store/posts';

const CHARACTERS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };

/** Titles are stored HTML-escaped; reports and lists of names need the text. */
export const plainTitle = ({ title }: Post) =>
  title.replace(/&(#?\w+);/g, (reference, name) => CHARACTERS[name] ?? reference);
