import type { Actor } from '../context';
import { forbidden } from '../guards';
import { requirePoster } from '../rooms/roomAccess';
import type { Store } from '../store';
import type { Folder } from '../store/folders';
import type { FormField } from '../store/forms';
import { type FormValue, isPrivate, mayFeaturePost, type Post } from '../store/posts';
import { administersRoom } from '../store/rooms';
import { mayReadField, mayWriteField } from './fieldAccess';
import { FILE_FIELDS } from './formValues';

/** Editors of a wiki room change its posts, but only authors and owners take one elsewhere. */
export function requireMayMove({ store, member }: Actor, post: Post, { roomId }: Folder): void {
  if (post.roomId === roomId) return;
  if (isPrivate(post) && post.status === 'published') {
    throw forbidden('A published private post stays private');
  }
  const room = store.rooms.get(post.roomId ?? 0);
  if (post.authorId !== member.id && !(room && administersRoom(room, member))) {
    throw forbidden('Only the post’s author and the room’s owners may move it to another room');
  }
}

/** Moves a post to another folder and switches it to that folder's form. */
export function movePost(actor: Actor, post: Post, folder: Folder): void {
  if (post.folderId === folder.id) return;
  requirePoster(actor, folder.roomId);
  requireMayMove(actor, post, folder);
  placePost(actor, post, folder);
}

/**
 * Moves a post without asking who may do so. Nobody gains by it: comments keep the rights of the
 * room they were written in, and restricted values stay behind until the post returns.
 */
export function placePost(
  { store, member }: Pick<Actor, 'store' | 'member'>,
  post: Post,
  { id: folderId, roomId, formId }: Folder,
): void {
  const before = { ...post };
  Object.assign(post, { roomId, folderId, formId, recipientIds: [] });
  if (before.roomId === roomId && before.formId === formId) return;
  if (post.status === 'draft') {
    post.form = draftValues(store, before, formId);
    return;
  }
  post.form = valuesAfterMove(store, before, post, member);
  post.leftValues = new Map([...before.leftValues, ...valuesToLeave(store, before)]);
  if (before.roomId === null || before.roomId === roomId) return;
  post.formerRoomIds = new Set([...before.formerRoomIds, before.roomId]);
  post.featured &&= mayFeaturePost(store, post, member);
  for (const comment of store.comments.filter(({ postId }) => postId === post.id)) {
    comment.writtenInRoomId ??= before.roomId;
  }
}

const fieldsOf = ({ forms }: Store, formId: number) => forms.get(formId)?.fields ?? [];

/** Only values saved in a file field had their owner checked; others must not turn into files. */
const fits = ({ type }: FormField, former?: FormField) =>
  !FILE_FIELDS.has(type) || FILE_FIELDS.has(former?.type ?? '');

/** All of a draft is its author's, even what the form of its present folder doesn't ask for. */
function draftValues(store: Store, { form, formId: formerId }: Post, formId: number) {
  const former = fieldsOf(store, formerId);
  const misfits = fieldsOf(store, formId)
    .filter(
      (field) =>
        !fits(
          field,
          former.find(({ name }) => name === field.name),
        ),
    )
    .map(({ name }) => name);
  return Object.fromEntries(Object.entries(form).filter(([name]) => !misfits.includes(name)));
}

const keyOf = ({ roomId }: Post, { id }: FormField) => `${roomId}/${id}`;

const valuesToLeave = (store: Store, before: Post) =>
  fieldsOf(store, before.formId).flatMap((field): [string, FormValue][] => {
    const value = before.form[field.name];
    return value ? [[keyOf(before, field), value]] : [];
  });

/** What the mover could have copied by hand, and what the post had when it was last in this place. */
function valuesAfterMove(store: Store, before: Post, post: Post, mover: Actor['member']) {
  const former = fieldsOf(store, before.formId);
  return Object.fromEntries(
    fieldsOf(store, post.formId).flatMap((field): [string, FormValue][] => {
      const { name } = field;
      const source = former.find((one) => one.name === name);
      const mayCopy =
        source &&
        fits(field, source) &&
        mayReadField(store, before, source.security, mover) &&
        mayWriteField(store, post, name, mover);
      const value = (mayCopy && before.form[name]) || post.leftValues.get(keyOf(post, field));
      return value ? [[name, value]] : [];
    }),
  );
}
