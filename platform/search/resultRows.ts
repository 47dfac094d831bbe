/*
 * Shapes a search hit into the plain object that a list row shows. `resultRow` branches on the
 * hit's `kind`, and each branch copies named fields instead of passing the record on. What depends
 * on the reader, such as the read state, bookmarks and email, is worked out here for that reader.
 */
import { lastActivityOf, totalComments } from '../posts/comments';
import { typeOf, typeSpecificProps } from '../posts/status';
import type { Store } from '../store';
import { joinedEmails, type Member } from '../store/members';
import { isPrivate, isRead, type Post } from '../store/posts';
import type { Room } from '../store/rooms';
import type { Hit } from './findRecords';

/**
 * Picking fields by name keeps the rest of the record, such as a room's `memberIds`, out of the
 * rows.
 */
const roomFields = ({ id, name, iconUrl, svgIcon }: Room) => ({ id, name, iconUrl, svgIcon });
const memberFields = ({ id, displayName, avatarSrc }: Member) => ({ id, displayName, avatarSrc });

function postRow(store: Store, reader: Member, post: Post) {
  const { id, title, featured, archived, createdTimestamp, editedTimestamp } = post;
  // A post without a room, folder or cover is looked up under id 0, which has to belong to no
  // record.
  const room = store.rooms.get(post.roomId ?? 0);
  const folder = store.folders.get(post.folderId ?? 0);
  const author = store.members.get(post.authorId);
  const coverUrl = store.attachments.get(post.coverAttachmentId ?? 0)?.thumbnailUrl;
  return {
    ...{ id, featured, archived, createdTimestamp, editedTimestamp },
    content: { id, title, coverUrl },
    room: room ? roomFields(room) : null,
    folder: folder ? { id: folder.id, name: folder.name } : null,
    user: author && memberFields(author),
    type: typeOf(store, post),
    isPrivate: isPrivate(post),
    read: isRead(store, post, reader),
    bookmarked: store.bookmarks.has(id, reader.id),
    totalComments: totalComments(store, post, reader),
    lastCommentTimestamp: lastActivityOf(store, post),
    typeSpecificProps: { ...typeSpecificProps(store, post, reader), listItemType: 'post' },
  };
}

/** A hit with the fields that its list row shows. Rows are JSON, so no type's rule guards them. */
export function resultRow(store: Store, reader: Member, { kind, record }: Hit) {
  if (kind === 'post') return postRow(store, reader, record);
  // `listItemType` tells the client which kind of row it has, as rows of different kinds can share
  // one list.
  const typeSpecificProps = { listItemType: kind };
  if (kind === 'room') return { ...roomFields(record), typeSpecificProps };
  const { alias, external, disabled } = record;
  const email = joinedEmails(reader, record);
  return { ...memberFields(record), alias, external, disabled, email, typeSpecificProps };
}
