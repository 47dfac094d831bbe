/*
 * Keeps members' saved searches, finds whom to notify about a post and describes a search's
 * filters in words. A saved search is just its string, which is parsed again at each use. Matching
 * runs the same scorer as an ordinary search, with the subscriber as the reader.
 */
import { secondsNow } from '../clock';
import type { Store } from '../store';
import type { FormField } from '../store/forms';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import { isChat, maySeeRoom } from '../store/rooms';
import type { SavedSearch } from '../store/savedSearches';
import { postScorer } from './findRecords';
import { choicesIn, idsIn, parseSearch } from './parseSearch';

/** The member's record for a search string. It is created on first use, so its id is stable. */
export const savedSearchFor = ({ savedSearches }: Store, { id }: Member, params: string) =>
  savedSearches.find((one) => one.memberId === id && one.params === params) ??
  savedSearches.add({
    memberId: id,
    params,
    name: '',
    subscribed: false,
    createdTimestamp: secondsNow(),
  });

/** The members who subscribe to a search that finds this post for them. */
export function searchSubscribersOf(store: Store, post: Post): number[] {
  // Only this post's comments are handed to the scorers, so that each subscription doesn't go
  // through all of them.
  const comments = store.comments.filter(({ postId }) => postId === post.id);
  // The list has one entry for each matching search, so a member with two of them appears twice.
  return store.savedSearches
    .filter(({ subscribed, memberId, params }) => {
      const member = subscribed && store.members.get(memberId);
      return !!member && postScorer(store, member, parseSearch(params), comments)(post) > 0;
    })
    .map(({ memberId }) => memberId);
}

const OPTION_LABELS = new Map([
  ['adv_has_file', 'File attachment'],
  ['adv_has_image', 'Image attachment'],
  ['adv_has_video', 'Video attachment'],
  ['adv_members', 'Members'],
  ['adv_loops', 'Rooms'],
  ['adv_include_archived', 'Include archived posts'],
  ['adv_search_disabled', 'Include disabled members'],
  ['adv_start', 'Start date'],
  ['adv_end', 'End date'],
  ['cc', 'Mentions'],
]);

/** A filter's value with names in place of ids. */
function displayed(store: Store, viewer: Member, name: string, value: string, field?: FormField) {
  if (name === 'adv_members' || name === 'cc' || field?.searchType === 'mention') {
    const members = store.members.pick(idsIn(value));
    return members.map(({ displayName }) => displayName).join(', ');
  }
  if (name === 'adv_loops') {
    // A search string may name any room id, so rooms that the viewer can't see are dropped before
    // their names are shown.
    const rooms = store.rooms
      .pick(idsIn(value))
      .filter((room) => !isChat(room) && maySeeRoom(room, viewer));
    return rooms.map((room) => room.name).join(', ');
  }
  if (field?.searchType !== 'dataset_select') return value;
  // Values are unique only within a data set, so the field's own set is selected before the
  // choices are compared.
  return store.dataSetRows
    .filter(({ dataSetId }) => dataSetId === Number(field.options.data_set_id))
    .filter((row) => choicesIn(value).includes(row.value))
    .map((row) => row.name)
    .join(', ');
}

/** A saved search's filters by label, for its chips. */
export function describeSearch(store: Store, viewer: Member, { params }: SavedSearch) {
  const { keyword, formId, byRelevance, filters } = parseSearch(params);
  const form = store.forms.get(formId);
  const entries = [...filters].map(([name, value]) => {
    const field = form?.fields.find((one) => one.name === name);
    // The fixed options come first, then the field's own search label, and the raw name if neither
    // is known.
    const label = OPTION_LABELS.get(name) ?? field?.label.search ?? name;
    return [label, displayed(store, viewer, name, value, field)];
  });
  // Filters are spread first, so the fixed entries below win if a label is the same as one of
  // their keys.
  return {
    ...Object.fromEntries(entries),
    // Clients decode it for display.
    keyword: encodeURIComponent(keyword),
    selectedForm: form?.name,
    'Sort by': byRelevance ? 'Relevance' : 'Date',
  };
}
