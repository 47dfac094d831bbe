import { isEqual } from 'app/_helpers/isEqual';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import {
  getSearchAltPostIdEntity,
  getSearchDataEntity,
} from 'app/vantor/hooks/search/searchEntities';
import { haveFilesChanged } from '../PostContext/comparator/compareAttachments';
import { toContact } from './Contact/ContactValue';
import { editedFilesOf } from './FileAttachments/FileItem';
import { mentionEntries } from './Mention/mentionEntries';
import { filledEntries } from './Metadata/MetadataEntry';
import { settingsOf } from './ViewerInput/ViewerInputValue';

/** What the post editor must know of a field's value. */
export interface ValueRules {
  /** Whether a required field still misses its value. */
  isEmpty: (value: unknown) => boolean;
  /**
   * Whether the author's value differs from the saved one, which may come in another format.
   * `sanitize` does to HTML what storing it would.
   */
  isEdited: (value: unknown, saved: unknown, sanitize: (html: string) => string) => boolean;
  /** A saved value in the format in which it is sent. */
  asSent: (saved: unknown) => unknown;
  /** What a picker shows for a saved value. Several picks are sent as one text, joined by commas. */
  entriesOf?: (saved: unknown) => SearchEntity[];
  /** Keys of the value that only make sense together: a merge must not mix two versions of them. */
  unit?: readonly string[];
}

/** A value that comes back as it was sent. */
export const plainValue: ValueRules = {
  isEmpty(value) {
    if (typeof value === 'string') return !value.trim();
    // Removed files stay in their list, so that they can be restored.
    return Array.isArray(value) ? value.every((entry) => entry?.deleted) : !value;
  },
  isEdited: (value, saved) => !isEqual(value, saved),
  asSent: (saved) => saved,
};

export const contact: ValueRules = {
  ...plainValue,
  isEmpty: (value) => !toContact(value).id,
  unit: ['type', 'id'],
};

export const eventDatetime: ValueRules = {
  ...plainValue,
  unit: ['allDayChecked', 'start_datetime', 'end_datetime', 'recurring'],
};

export const metadata: ValueRules = {
  ...plainValue,
  isEmpty: (value) => !filledEntries(value).length,
  isEdited: (value, saved) => !isEqual(filledEntries(value), filledEntries(saved)),
};

/** Only the author's settings: the server adds the reader's own answer and the number of others. */
export const viewerInput: ValueRules = {
  ...plainValue,
  isEdited: (value, saved) => !isEqual(settingsOf(value), settingsOf(saved)),
};

export const richText: ValueRules = {
  ...plainValue,
  isEdited: (value, saved, sanitize) => value !== saved && sanitize(String(value)) !== saved,
};

const filesIn = (value: unknown) => (Array.isArray(value) ? value : []);

export const files: ValueRules = {
  ...plainValue,
  isEdited: (value, saved) => haveFilesChanged(filesIn(value), filesIn(saved)),
  asSent: editedFilesOf,
};

type Picked = Partial<Record<'user_id' | 'group_id' | 'name' | 'value' | 'alt_post_id', unknown>>;

/** Picks are sent as one text, but come back as a list of records. */
function picks(textOf: (picked: Picked) => unknown, entriesOf: (saved: unknown) => SearchEntity[]) {
  const asSent = (saved: unknown) => (Array.isArray(saved) ? saved.map(textOf).join(',') : '');
  const isEdited: ValueRules['isEdited'] = (value, saved) => value !== asSent(saved);
  return { ...plainValue, isEdited, asSent, entriesOf };
}

export const mentions = picks(({ user_id, group_id, name }) => {
  if (user_id) return `users-${user_id}`;
  // Pasted text that matched nobody comes back as a name.
  return group_id ? `groups-${group_id}` : (name ?? '');
}, mentionEntries);
export const dataSetRows = picks(
  ({ value }) => value,
  (saved) => (Array.isArray(saved) ? saved.map(getSearchDataEntity) : []),
);
export const prerequisites = picks(
  ({ alt_post_id }) => alt_post_id,
  (saved) =>
    Array.isArray(saved)
      ? saved.map(({ alt_post_id }) => getSearchAltPostIdEntity({ altPostId: alt_post_id }))
      : [],
);
