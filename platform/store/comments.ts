import type { Store } from '.';
import { isAdministrator, type Member } from './members';
import { mayEnterRoom } from './rooms';

export interface Comment {
  id: number;
  postId: number;
  /** The comment this one replies to, or 0 for a top-level comment. */
  parentId: number;
  authorId: number;
  /** Stored HTML. */
  body: string;
  attachmentIds: number[];
  createdTimestamp: number;
  editedTimestamp: number | null;
  draft: boolean;
  deleted: boolean;
  /** Only once its post has moved: the room whose rights still apply to the comment and its replies. */
  writtenInRoomId?: number;
}

/** Whether a reader of the post may read this comment too, which may come from another room. */
export function isOpenTo(store: Store, comment: Comment, reader: Member): boolean {
  const { authorId, draft, writtenInRoomId } = comment;
  if (draft || authorId === reader.id) return authorId === reader.id;
  if (writtenInRoomId === undefined) return true;
  const room = store.rooms.get(writtenInRoomId);
  return room ? mayEnterRoom(room, reader) : isAdministrator(reader);
}
