import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import type { MediaFile } from 'lib/bridge';

/** An upload that has not joined its list yet. */
export interface PendingFileItem {
  id: string;
  file: File | MediaFile;
  /** The field it was dropped into; absent for the post's or comment's own list. */
  fieldName?: string;
  /** An image in a text. Its editor uploads it and removes the entry; no list shows it. */
  inline?: boolean;
  /** Set once the upload has finished. */
  saved?: Attachment;
}

export type PendingAction =
  | { type: 'added'; items: PendingFileItem[] }
  | { type: 'finished'; id: string; saved: Attachment }
  | { type: 'removed'; ids: string[] };

/** The pending uploads of one post or comment, in drop order. */
export function pendingUploads(items: PendingFileItem[], action: PendingAction) {
  switch (action.type) {
    case 'added':
      return [...items, ...action.items.filter(({ id }) => !items.some((one) => one.id === id))];
    case 'finished':
      return items.map((item) => (item.id === action.id ? { ...item, saved: action.saved } : item));
    case 'removed':
      return items.filter(({ id }) => !action.ids.includes(id));
  }
}

/** The uploads that one list shows. */
export const uploadsOf = (items: PendingFileItem[], fieldName?: string) =>
  items.filter((item) => !item.inline && item.fieldName === fieldName);

/** Finished uploads join their lists whenever no unfinished one is left, in any list or text. */
export const readyToJoin = (items: PendingFileItem[], fieldName?: string) =>
  items.every(({ saved }) => saved) ? uploadsOf(items, fieldName) : [];
