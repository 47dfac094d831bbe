import { useLazyForm } from 'app/vantor/hooks/forms/query/useLazyForm';
import { DraftCreation } from 'app/vantor/hooks/posts/DraftCreation';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useCreatePostDraft } from 'app/vantor/hooks/posts/mutations/useCreatePostDraft';
import { useCreatePrivatePostDraft } from 'app/vantor/hooks/posts/mutations/useCreatePrivatePostDraft';
import { useUpdatePostDraft } from 'app/vantor/hooks/posts/mutations/useUpdatePostDraft';
import { useUpdatePrivatePostDraft } from 'app/vantor/hooks/posts/mutations/useUpdatePrivatePostDraft';
import { useFetchDrafts } from 'app/vantor/hooks/posts/query/useFetchDrafts';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { decodeHTML } from 'lib/decodeHTML';
import { useState } from 'react';
import { isDraftOf } from './isDraftOf';
import { withForm } from './receiveForm';
import type { PostEditorState, SentSave } from './types';

interface WrittenPost {
  state: PostEditorState;
  saved: KnownPost | null;
  isPrivate: boolean;
  isSuperAdmin: boolean;
  notifyPolicy: string;
}

/** What a draft is created of. */
interface NewDraft {
  state: PostEditorState;
  isPrivate: boolean;
}

/** Creates or updates a draft from a working copy. Both resolve to the saved draft. */
export function useDraftRequests({ isSuperAdmin, notifyPolicy, ...post }: WrittenPost) {
  const { createPostDraft } = useCreatePostDraft();
  const { createPrivatePostDraft } = useCreatePrivatePostDraft();
  const { updatePostDraft } = useUpdatePostDraft();
  const { updatePrivatePostDraft } = useUpdatePrivatePostDraft();
  const fetchDrafts = useFetchDrafts();
  const fetchPost = useFetchPost();
  const { getForm } = useLazyForm();
  const [creation] = useState(() => {
    const sent = post.saved ? undefined : post.state.unanswered?.at(-1);
    return new DraftCreation<NewDraft, KnownPost>(
      sent && { written: { state: sent, isPrivate: post.isPrivate }, known: sent.otherDrafts },
    );
  });

  async function send({ state: { content, folderId, ...state }, isPrivate }: NewDraft) {
    // A folder chosen before switching to a private post must not make it a room's draft.
    if (!isPrivate && folderId) {
      return (await createPostDraft({ content, folderId })).data?.createPostDraft;
    }
    const { recipientUserIds = [], recipientEmails, eventPostId } = state;
    const input = { content, recipientUserIds, recipientEmails, eventPostId };
    return (await createPrivatePostDraft(input)).data?.createPrivatePostDraft;
  }

  /** Right after the post got another form, its text is still in a field that this may lack. */
  async function inItsForm(state: PostEditorState) {
    const { formId, form } = state;
    const loaded = formId && form?.id !== formId ? await getForm({ formId }) : undefined;
    return loaded ? withForm(state, loaded.getForm) : state;
  }

  /** A second draft does less harm than to write into one that the member has begun elsewhere. */
  async function find(sent: NewDraft, known: number[] = []) {
    const title = sent.state.content?.title?.trim() ?? '';
    const alike = (await fetchDrafts()).filter(
      ({ id, content }) =>
        !known.includes(id) &&
        // Not every server encodes a title.
        [content.title, decodeHTML(content.title)].some((stored) => stored.trim() === title),
    );
    const drafts = await Promise.all(alike.map(({ id }) => fetchPost(id)));
    return drafts.find((draft) => draft && isDraftOf(sent, draft, isSuperAdmin));
  }

  return {
    /** A draft needs content and, in a room, a folder. */
    canCreate: ({ state: { content = {}, folderId }, isPrivate }: NewDraft) =>
      Object.keys(content).length > 0 && Boolean(isPrivate || folderId),

    /** After a lost answer, the draft may have an earlier text and form: `written`. */
    async create(post: NewDraft, addUnanswered: (sent: SentSave) => () => void) {
      const written = { ...post, state: await inItsForm(post.state) };
      const list = async () => (await fetchDrafts()).map(({ id }) => id);
      const sendNew = (sent: NewDraft, otherDrafts?: number[]) => {
        const setAnswered = addUnanswered({ ...sent.state, otherDrafts });
        return send(sent).catch((error) => {
          if (isServerRejection(error)) setAnswered();
          throw error;
        });
      };
      return creation.run({ written, send: sendNew, list, find });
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
