import { hasConflict, haveBothChanged, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import { type Attachment, type KnownPost, mentionsOf } from 'app/vantor/hooks/posts/KnownPost';
import { decodeHTML } from 'lib/decodeHTML';
import { editedFilesOf } from '../fieldTypes/FileAttachments/FileItem';
import { haveFilesChanged, isCoverSaved } from './comparator/compareAttachments';
import { type ComparedForm, editedFields } from './comparator/compareFormFields';
import { hasRoomOrFolderChanged } from './comparator/compareRoomAndFolder';
import { hasTitleChanged } from './comparator/compareTitle';
import { savedValue } from './savedValue';
import type { ChangedContent, PostEditorState } from './types';

interface EditedPost extends ComparedForm {
  /** The post as the server has it now. `saved` is the version that the edits were made on. */
  newest: KnownPost;
}

interface Changes extends Pick<PostEditorState, 'roomId' | 'folderId'> {
  content: ChangedContent;
  /** A colleague has changed something that the save replaces. */
  isContested: boolean;
}

const titleOf = ({ content }: KnownPost) => decodeHTML(content?.title ?? '');
const filesOf = ({ content }: KnownPost): Attachment[] => editedFilesOf(content?.attachments);
const tagsOf = ({ content }: KnownPost) => (content?.tags ?? []).join(',');
const mentionedIds = (post: KnownPost) =>
  mentionsOf(post)
    .map(({ user_id }) => user_id)
    .join(',');

/** What a save of an edited post sends: only what was changed, merged with what the post has now. */
export function changesToSave({ newest, ...edited }: EditedPost): Changes {
  const { state, saved } = edited;
  const { title, tags, mentions, attachments, coverAttachmentId } = state.content ?? {};
  const content: ChangedContent = {};
  let isContested = false;

  function merge<Value>(value: Value, read: (post: KnownPost) => Value, unit?: readonly string[]) {
    const [base, stored] = [read(saved), read(newest)];
    const isWhole = haveBothChanged(unit, base, value, stored);
    isContested ||= isWhole || hasConflict(base, value, stored);
    return isWhole ? value : mergeEdits(base, value, stored);
  }
  /** Several ids or names in one text. */
  const mergeJoined = (value: string, read: (post: KnownPost) => string) =>
    merge(split(value), (post) => split(read(post))).join(',');

  if (title !== undefined && hasTitleChanged(edited)) content.title = merge(title, titleOf);
  // The server expects an empty list for "no tags".
  if (tags !== undefined && String(tags) !== tagsOf(saved)) {
    content.tags = mergeJoined(String(tags), tagsOf) || [];
  }
  if (mentions !== undefined && mentions !== mentionedIds(saved)) {
    content.mentions = mergeJoined(mentions, mentionedIds);
  }
  if (attachments && haveFilesChanged(attachments, filesOf(saved))) {
    content.attachments = merge(attachments, filesOf);
  }
  if (coverAttachmentId !== undefined && !isCoverSaved(edited)) {
    content.coverAttachmentId = coverAttachmentId;
  }
  for (const { name, value, rules } of editedFields(edited)) {
    const read = (post: KnownPost) => rules.asSent(savedValue(post, name));
    const merged = rules.entriesOf
      ? mergeJoined(String(value), (post) => String(read(post)))
      : merge(value, read, rules.unit);
    content.form = { ...content.form, [name]: { value: merged } };
  }

  const { roomId, folderId } = state;
  return { content, isContested, ...(hasRoomOrFolderChanged(edited) && { roomId, folderId }) };
}

const split = (joined: string) => joined.split(',').filter(Boolean);
