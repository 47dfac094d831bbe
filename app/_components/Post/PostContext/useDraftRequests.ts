import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCreatePostDraft } from 'app/vantor/hooks/posts/mutations/useCreatePostDraft';
import { useCreatePrivatePostDraft } from 'app/vantor/hooks/posts/mutations/useCreatePrivatePostDraft';
import { useUpdatePostDraft } from 'app/vantor/hooks/posts/mutations/useUpdatePostDraft';
import { useUpdatePrivatePostDraft } from 'app/vantor/hooks/posts/mutations/useUpdatePrivatePostDraft';
import type { PostEditorState } from './types';

interface Choices {
  isPrivate: boolean;
  notifyPolicy: string;
}

/** Mutations that create or update a draft from a working copy. Both return the saved draft. */
export function useDraftRequests({ isPrivate, notifyPolicy }: Choices) {
  const { createPostDraft, ...creating } = useCreatePostDraft();
  const { createPrivatePostDraft, ...creatingPrivate } = useCreatePrivatePostDraft();
  const { updatePostDraft, ...updating } = useUpdatePostDraft();
  const { updatePrivatePostDraft, ...updatingPrivate } = useUpdatePrivatePostDraft();
  const requests = [creating, updating, creatingPrivate, updatingPrivate];
  // Nothing would clear a failure from before the post changed its kind.
  const ofThisKind = isPrivate ? [creatingPrivate, updatingPrivate] : [creating, updating];

  return {
    savingDraft: requests.some(({ loading }) => loading),
    errorSaving: ofThisKind.find(({ error }) => error)?.error ?? null,

    /** For a save that failed and no longer matters. */
    forgetFailure() {
      for (const { reset } of requests) reset();
    },

    /** Sends nothing until there is content and, for a post in a room, a folder. */
    async create({ content = {}, folderId, ...state }: PostEditorState) {
      const { recipientUserIds, recipientEmails, eventPostId } = state;
      if (!Object.keys(content).length) return undefined;
      let draft: KnownPost | undefined;
      if (isPrivate) {
        // A private draft needs a list of recipients, but it may be empty.
        const recipients = { recipientUserIds: recipientUserIds ?? [], recipientEmails };
        const input = { content, ...recipients, eventPostId };
        draft = (await createPrivatePostDraft(input)).data?.createPrivatePostDraft;
      }
      // A folder chosen before switching to a private post must not make it a room's draft.
      if (!isPrivate && folderId) {
        draft = (await createPostDraft({ content, folderId })).data?.createPostDraft;
      }
      return draft;
    },

    async update(
      { id: postId, isPrivate: isPrivateDraft }: KnownPost,
      { content, roomId, folderId, ...state }: PostEditorState,
    ): Promise<KnownPost | undefined> {
      if (!isPrivateDraft) {
        const input = { postId, content, folderId, roomId, notifyPolicy };
        return (await updatePostDraft(input)).data?.updatePostDraft;
      }
      const { recipientUserIds, recipientEmails, eventPostId } = state;
      const input = { postId, content, recipientUserIds, recipientEmails, eventPostId };
      return (await updatePrivatePostDraft(input)).data?.updatePrivatePostDraft;
    },
  };
}
