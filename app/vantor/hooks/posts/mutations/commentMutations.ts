import { CREATE_POST_COMMENT_DRAFT } from 'app/vantor/gql/src/posts/mutation/createPostCommentDraft';
import { DELETE_POST_COMMENT } from 'app/vantor/gql/src/posts/mutation/deletePostComment';
import { PUBLISH_POST_COMMENT } from 'app/vantor/gql/src/posts/mutation/publishPostComment';
import { SAVE_POST_COMMENT_DRAFT } from 'app/vantor/gql/src/posts/mutation/savePostCommentDraft';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback, useState } from 'react';
import { DraftCreation } from '../DraftCreation';
import type { Attachment } from '../KnownPost';
import type { PostComment } from '../query/postComments/commentTree';
import { useCommentThread } from '../query/postComments/GlobalCommentsDataContext';

export interface CommentContent {
  /** Stored HTML. */
  body?: string;
  attachments?: Partial<Attachment>[];
}

interface Draft {
  content?: CommentContent;
  /** Null or 0 for a top-level comment. */
  parentId?: number | null;
}

interface Publication {
  commentId: number;
  content: CommentContent;
  notifyPolicy: 'standard' | 'allMembers' | 'silent';
}

/** Creates a draft and resolves to it. The draft doesn't join the thread. */
export function useCreatePostCommentDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [create, state] = useAction(
    CREATE_POST_COMMENT_DRAFT,
    ({ postId, content, parentId }: Draft & { postId: number }) => ({
      variables: { input: { postId, content: stringifyJSON(content), parentId } },
    }),
  );
  const createPostCommentDraft = useCallback(
    async (draft: Draft & { postId: number }) => (await create(draft)).data?.createPostCommentDraft,
    [create],
  );
  return { createPostCommentDraft, ...state };
}

/**
 * Creates a draft under the post once, also if the answer gets lost. Resolves to it and what it was
 * `written` with, which may be an earlier text.
 */
export function useCreateCommentDraftOnce<Written extends Draft>(postId: number) {
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { getSnapshot, fetchDrafts } = useCommentThread();
  const [creation] = useState(() => new DraftCreation<Written, PostComment>());
  return useCallback(
    async (written: Written) => {
      const request = creation.run({
        written,
        send: (draft) => createPostCommentDraft({ postId, ...draft }),
        list: async () => [...getSnapshot().tree.entries.keys()],
        find: async ({ content }, known) =>
          (await fetchDrafts()).find(
            (saved) => !known?.includes(saved.id) && saved.content.body === content?.body,
          ),
      });
      const failure = { mutation: CREATE_POST_COMMENT_DRAFT, isOptimistic: false };
      const { draft: saved, written: sent } = await reportingFailure(request, failure);
      if (!saved) throw new Error('The response holds no draft');
      return { saved, written: sent };
    },
    [postId, creation, createPostCommentDraft, getSnapshot, fetchDrafts],
  );
}

/** Saves a draft. The server keeps the content or parent if it is omitted. */
export function useSavePostCommentDraft() {
  const { stringifyJSON } = useStringifyJSON();
  const [savePostCommentDraft, state] = useAction(
    SAVE_POST_COMMENT_DRAFT,
    ({ commentId, content, parentId }: Draft & { commentId: number }) => ({
      variables: { input: { commentId, content: stringifyJSON(content), parentId } },
    }),
  );
  return { savePostCommentDraft, ...state };
}

/** Publishes a draft or an edit, and merges the result into the thread. */
export function usePublishPostComment() {
  const { stringifyJSON } = useStringifyJSON();
  const { addUpdateComment } = useCommentThread();
  const [publishPostComment, state] = useAction(
    PUBLISH_POST_COMMENT,
    ({ commentId, content, notifyPolicy }: Publication) => ({
      variables: { input: { commentId, content: stringifyJSON(content), notifyPolicy } },
      update: (_, { data }) => data && addUpdateComment({ comment: data.publishPostComment }),
    }),
  );
  return { publishPostComment, ...state };
}

/** Deletes a comment, which keeps its place in the thread. For a draft, use the hook below. */
export function useDeletePostComment() {
  const { addUpdateComment } = useCommentThread();
  const [deletePostComment, state] = useAction(
    DELETE_POST_COMMENT,
    ({ commentId }: { commentId: number }) => ({
      variables: { commentId },
      context: { isRepeatable: true },
      update: (_, { data }) => data && addUpdateComment({ comment: data.deletePostComment }),
    }),
  );
  return { deletePostComment, ...state };
}

/**
 * Deletes a draft, but never a comment: the draft may have been posted on another device. `check` can
 * throw to keep it.
 */
export function useDiscardCommentDraft() {
  const { fetchComment } = useCommentThread();
  const { deletePostComment } = useDeletePostComment();
  return useCallback(
    async (commentId: number, check?: (newest: PostComment) => void) => {
      const failure = { mutation: DELETE_POST_COMMENT, isOptimistic: false };
      const comment = await reportingFailure(fetchComment(commentId), failure);
      if (!comment?.draft) return;
      check?.(comment);
      await deletePostComment({ commentId });
    },
    [fetchComment, deletePostComment],
  );
}
