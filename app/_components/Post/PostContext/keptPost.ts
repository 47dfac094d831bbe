import { keptWork } from 'app/_helpers/unsavedWork/keptWork';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { EventEditMode, PostEditorState } from './types';

/** What is left of a post that was being written or edited when the session ended. */
export interface KeptPost {
  state: PostEditorState;
  /** What an edit needs of the version that it was made on. */
  saved: Pick<KnownPost, 'id' | 'content' | 'room' | 'folder' | 'form'> | null;
  isPrivate: boolean;
  eventEditMode: EventEditMode;
}

const nameOf = (postId?: number | null) => (postId ? `post ${postId}` : 'new post');

const state: PostEditorState = {
  roomId: 0,
  folderId: 0,
  formId: 0,
  postId: 0,
  content: { title: '', form: {}, mentions: '', attachments: [], coverAttachmentId: 0 },
  recipientUserIds: [0],
  recipientEmails: [''],
  eventPostId: 0,
  presets: {},
  picks: {},
  form: { id: 0, fields: [] },
  mainField: '',
  removed: [],
  outdated: { id: 0, content: {} },
};

const example: KeptPost = {
  state: { ...state, unanswered: [{ ...state, otherDrafts: [0] }] },
  saved: null,
  isPrivate: false,
  eventEditMode: 'all',
};

/** Without an id, it is a new post that the server has no draft of. */
export const keptPost = (postId?: number | null) => keptWork(nameOf(postId), example);

/** A bad line may leave hundreds of saves without an answer, for which the device has no room. */
const MOST_UNANSWERED = 5;

/** For `useUnsavedWork`: keeps the enclosing post. */
export const keepPost = ({ state, saved, isPrivate, eventEditMode }: KeptPost) => ({
  name: nameOf(state.postId),
  read(): KeptPost {
    const { id, content, room, folder, form } = saved ?? {};
    const unanswered = state.unanswered?.slice(-MOST_UNANSWERED);
    return {
      state: { ...state, unanswered },
      saved: id ? { id, content, room, folder, form } : null,
      isPrivate,
      eventEditMode,
    };
  },
});

/** The same for the edit of a published post, whose context is never private. */
export const keepEdit = (post: Omit<KeptPost, 'saved'> & { saved: KnownPost | null }) =>
  keepPost({ ...post, isPrivate: Boolean(post.saved?.isPrivate) });
