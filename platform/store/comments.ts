export interface Comment {
  id: number;
  postId: number;
  /** 0 for a comment on the post itself, else the comment that it answers. */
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
