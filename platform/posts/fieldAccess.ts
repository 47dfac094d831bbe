import type { Store } from '../store';
import type { Member } from '../store/members';
import { mayEditPost, type Post } from '../store/posts';
import { administersRoom } from '../store/rooms';

/** Whether a member counts as an owner for the security of the post's fields. */
function ownsPlaceOf(store: Store, post: Post, member: Member): boolean {
  const room = store.rooms.get(post.roomId ?? 0);
  return room ? administersRoom(room, member) : mayEditPost(store, post, member);
}

/** "owners_only_view" hides a value from readers, but whoever edits the post still needs it. */
export function mayReadField(store: Store, post: Post, security: string, reader: Member): boolean {
  if (security === 'owners_only_view') return mayEditPost(store, post, reader);
  return security !== 'owners_only' || ownsPlaceOf(store, post, reader);
}

const fieldNamed = (store: Store, { formId }: Post, name: string) =>
  store.forms.get(formId)?.fields.find((field) => field.name === name);

/**
 * One stored value, undefined if it is hidden from the reader. Whatever shows a value, or finds
 * posts by it, asks here rather than reading `post.form`.
 */
export function valueFor(store: Store, post: Post, reader: Member, name: string): unknown {
  const field = fieldNamed(store, post, name);
  return field && mayReadField(store, post, field.security, reader)
    ? post.form[name]?.value
    : undefined;
}

const OWNERS_WRITE = ['owners_only', 'owners_only_create_edit'];

/** Whether the member may set the post's value of this name. */
export function mayWriteField(store: Store, post: Post, name: string, writer: Member): boolean {
  const security = fieldNamed(store, post, name)?.security ?? '';
  return !OWNERS_WRITE.includes(security) || ownsPlaceOf(store, post, writer);
}
