import { asDefaults, withoutDefaults, withoutReplacedPresets } from './presets';
import type { ChangedContent, FilledField, FormEntries, Picks, PostEditorState } from './types';

export const PostStateAction = {
  setPostId: 0,
  setRoomId: 1,
  setFolderId: 2,
  setRoomAndFolderIds: 3,
  setFormId: 4,
  setFolderAndFormIds: 5,
  setRecipientUserIds: 6,
  setRecipientEmails: 7,
  setEventPostId: 8,
  updateContent: 9,
  updateForm: 10,
  resetContent: 11,
  resetPostState: 12,
  addPicks: 13,
  preset: 14,
} as const;
type Kinds = typeof PostStateAction;

/** An action that overwrites the given keys of the state. */
type Replacement<Kind extends keyof Kinds, Key extends keyof PostEditorState> = {
  type: Kinds[Kind];
} & Required<Pick<PostEditorState, Key>>;

export type PostAction =
  | Replacement<'setPostId', 'postId'>
  | Replacement<'setRoomId', 'roomId'>
  | Replacement<'setFolderId', 'folderId'>
  | Replacement<'setRoomAndFolderIds', 'roomId' | 'folderId'>
  | Replacement<'setFormId', 'formId'>
  | Replacement<'setFolderAndFormIds', 'folderId' | 'formId'>
  | Replacement<'setRecipientUserIds', 'recipientUserIds'>
  | Replacement<'setRecipientEmails', 'recipientEmails'>
  | Replacement<'setEventPostId', 'eventPostId'>
  | { type: Kinds['updateContent']; contentUpdates: ChangedContent }
  | { type: Kinds['updateForm']; formUpdates: FormEntries; picks?: Picks; fieldId?: number }
  | { type: Kinds['addPicks']; picks: Picks }
  | ({ type: Kinds['preset'] } & Pick<ChangedContent, 'title' | 'form'>)
  | { type: Kinds['resetContent'] }
  | ({ type: Kinds['resetPostState'] } & Pick<PostEditorState, 'form' | 'removed' | 'mainField'>);

const addPicks = (state: PostEditorState, picks: Picks) => ({
  ...state,
  picks: { ...state.picks, ...picks },
});

/** Reducer for the working copy. Untouched parts keep their identity. */
export function reducer(state: PostEditorState, action: PostAction): PostEditorState {
  switch (action.type) {
    case PostStateAction.setRoomId:
      if (action.roomId && action.roomId === state.roomId) return state;
      return withoutDefaults({ ...state, roomId: action.roomId, folderId: null, formId: null });
    case PostStateAction.setFormId:
    case PostStateAction.setFolderAndFormIds: {
      const { type: _, ...values } = action;
      const next = { ...state, ...values };
      return next.formId === state.formId ? next : withoutDefaults(next);
    }
    case PostStateAction.setPostId:
    case PostStateAction.setFolderId:
    case PostStateAction.setRoomAndFolderIds:
    case PostStateAction.setRecipientUserIds:
    case PostStateAction.setRecipientEmails:
    case PostStateAction.setEventPostId: {
      const { type: _, ...values } = action;
      return { ...state, ...values };
    }
    case PostStateAction.updateContent:
      return { ...state, content: { ...state.content, ...action.contentUpdates } };
    case PostStateAction.updateForm: {
      const { formUpdates, picks, fieldId } = action;
      const removed = state.removed?.find(({ field }) => field.id === fieldId);
      if (removed) {
        const { name } = removed.field;
        const updated = { ...removed, ...formUpdates[name], picks: picks?.[name] };
        const update = (entry: FilledField) => (entry === removed ? updated : entry);
        return { ...state, removed: state.removed?.map(update) };
      }
      const form = { ...state.content?.form, ...formUpdates };
      const next = { ...state, content: { ...state.content, form } };
      return withoutReplacedPresets(picks ? addPicks(next, picks) : next);
    }
    case PostStateAction.addPicks:
      return addPicks(state, action.picks);
    case PostStateAction.preset: {
      const { type: _, form, ...title } = action;
      const fill = (content: ChangedContent = {}, entries = form) => ({
        ...content,
        ...title,
        ...(entries && { form: { ...content.form, ...entries } }),
      });
      const presets = fill(state.presets, form && asDefaults(form));
      return { ...state, content: fill(state.content), presets };
    }
    case PostStateAction.resetContent:
      return { ...state, content: {} };
    case PostStateAction.resetPostState: {
      const { type: _, ...kept } = action;
      return { roomId: null, folderId: null, formId: null, content: {}, ...kept };
    }
    default:
      throw new Error();
  }
}
