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
}
